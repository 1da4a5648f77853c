namespace Qel.Vo;

/// <summary>Flight animations. A chase follows its moving target; when the target is destroyed, it ends at the target's last position.</summary>
public static class TweenExtensions
{
    public static Tween DOChase(this IPart chaser, Func<Vector3> targetPosGetter, float duration)
    {
        var start = chaser.Object.WorldPosition;
        return Progress(chaser, duration, share => chaser.Object.WorldPosition = Vector3.Lerp(start, targetPosGetter(), share));
    }

    public static Tween DOChase(this IPart chaser, IPart target, float duration) => chaser.DOChase(PlaceOf(target), duration);

    /// <summary>Ends at the given distance in front of the target, on the chaser's side.</summary>
    public static Tween DOChase(this IPart chaser, IPart target, float chaseRangeOffset, float duration)
    {
        var place = PlaceOf(target);
        return chaser.DOChase(() => place() + (chaser.Object.WorldPosition - place()).Direction() * chaseRangeOffset, duration);
    }

    /// <summary>Chases in local coordinates, so both parts need the same parent. Ends at an offset from the target.</summary>
    public static Tween DOLocalChase(this IPart chaser, IPart target, float duration, IPart offsetTransform, float offsetX, float offsetY)
    {
        var start = chaser.Object.Position;
        var end = target.Object.Position;
        return Progress(chaser, duration, share =>
        {
            if (target.IsAlive() && offsetTransform.IsAlive()) end = target.Object.Position + offsetTransform.Object.Position + new Vector3(offsetX, offsetY, 0);
            chaser.Object.Position = Vector3.Lerp(start, end, share);
        });
    }

    /// <summary>Also runs while game time is stopped.</summary>
    public static Tween DOMoveCurvedFromTo(this IPart movingObject, Vector3 startPos, Vector3 endPos, float animTime, float range) =>
        movingObject.DOBezierCurveMove(BezierCurve.GenerateRandomCurve(startPos, endPos, range), animTime);

    /// <summary>Also runs while game time is stopped.</summary>
    public static Tween DOBezierCurveMove(this IPart transform, BezierCurve curve, float animTime)
    {
        if (!transform.IsAlive()) throw new ArgumentNullException(nameof(transform));
        return transform.MoveAlong(curve.CalculatePoint, animTime).Unscaled();
    }

    // Clamps the progress, because some eases overshoot the end.
    static Tween Progress(IPart owner, float seconds, Action<float> show)
    {
        var progress = 0f;
        return Tween.Value(owner, () => progress, share => show(Math.Clamp(progress = share, 0, 1)), 1, seconds);
    }

    static Func<Vector3> PlaceOf(IPart target)
    {
        var last = target.Object.WorldPosition;
        return () => target.IsAlive() ? last = target.Object.WorldPosition : last;
    }
}
