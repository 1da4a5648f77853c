namespace Qel.Vo;

/// <summary>Moves an animal towards a possible merge partner and back, until the animation is stopped.</summary>
public sealed class ActorDynamicMayMergeAnim(ActorDynamic curActor)
{
    const float RestSeconds = .3f;

    Routine? _routine;
    Actor? _curTarget;

    public bool IsAnimating => _routine is { IsOver: false };

    public void SetTarget(Actor? actor) => _curTarget = actor;

    public void StartAnim() => _routine = curActor.Run(Lean());

    public void StopAnimation()
    {
        _routine?.Stop();
        _routine = null;
    }

    // When the animation ends, the animal returns to its normal size but stays where it is.
    IEnumerator<Wait> Lean()
    {
        try
        {
            var looks = ActorAnimationStorage.Instance;
            var (progress, way, place, scale) = (0f, 1, curActor.TransformPosition, curActor.Object.Scale);
            while (_curTarget.IsAlive())
            {
                progress += Clock.Delta * way;
                var share = Math.Clamp(looks.MergeShiftCurve.At(Math.Clamp(progress / looks.MergeShiftTime, 0, 1)), 0, 1);
                curActor.TransformPosition = Vector3.Lerp(place, _curTarget.TransformPosition, share);
                curActor.Object.Scale = Vector3.Lerp(scale, new(looks.WaitingForMergeBounceScale), share);
                if (progress > looks.MergeShiftTime) way = -1;
                else if (progress < 0) way = 1;
                yield return Wait.Frame;
            }
        }
        finally { curActor.ScaleTo(1, RestSeconds); }
    }
}
