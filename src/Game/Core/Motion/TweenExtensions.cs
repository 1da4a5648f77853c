namespace Qel.Vo;

/// <summary>Flights of things. A chase ends where its target is by then; one whose target is gone ends where that was last.</summary>
public static class TweenExtensions
{
    public static Tween DOChase(this IPart chaser, Func<Vector3> targetPosGetter, float duration)
    {
        var start = chaser.Object.WorldPosition;
        return Progress(chaser, duration, share => chaser.Object.WorldPosition = Vector3.Lerp(start, targetPosGetter(), share));
    }

    public static Tween DOChase(this IPart chaser, IPart target, float duration) => chaser.DOChase(PlaceOf(target), duration);

    /// <summary>Stops so far in front of the target, on the side that it comes from.</summary>
    public static Tween DOChase(this IPart chaser, IPart target, float chaseRangeOffset, float duration)
    {
        var place = PlaceOf(target);
        return chaser.DOChase(() => place() + (chaser.Object.WorldPosition - place()).Direction() * chaseRangeOffset, duration);
    }

    /// <summary>Among the parts of one parent, to a place beside the target.</summary>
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

    /// <summary>Goes on while game time stands still.</summary>
    public static Tween DOMoveCurvedFromTo(this IPart movingObject, Vector3 startPos, Vector3 endPos, float animTime, float range) =>
        movingObject.DOBezierCurveMove(BezierCurve.GenerateRandomCurve(startPos, endPos, range), animTime);

    /// <summary>Goes on while game time stands still.</summary>
    public static Tween DOBezierCurveMove(this IPart transform, BezierCurve curve, float animTime)
    {
        if (!transform.IsAlive()) throw new ArgumentNullException(nameof(transform));
        return transform.MoveAlong(curve.CalculatePoint, animTime).Unscaled();
    }

    // An ease that goes beyond the end waits there.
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
