namespace Qel.Vo;

// The animation of things that would take part in the planned merge.
public partial class ActorStatic
{
    Routine? _canMergeRoutine;

    bool IsWaitingForMerge => _canMergeRoutine is { IsOver: false };

    // Things that are partly used up have a smaller scale.
    Vector2 SizeAtRest => Object.Find<BaseScaleAnimationComponent>()?.BaseActorScale ?? Vector2.One;

    public void OnCheckMergeHandling(MayMergeActorEvent e)
    {
        if (IsUserInteracted || e.DraggedActor == null || !e.MergeAction.IsContainActor(this)) return;
        StopShiftAnim();
        StopMergeAnim();
        RestScale();
        _canMergeRoutine = Run(CanMergeAnimation(e.DraggedActor.TransformPosition));
    }

    public void CheckStopMergeAnim(StopMergeAnimEvent e)
    {
        if (!IsWaitingForMerge) return;
        RestScale();
        StopMergeAnim();
        _actorVisual?.SetDragSorting(false);
        FixPos();
    }

    public void StopMergeAnim()
    {
        _canMergeRoutine?.Stop();
        _canMergeRoutine = null;
    }

    public void RestScale()
    {
        if (this.IsAlive()) Object.Scale = new(SizeAtRest, 1);
    }

    // Moves the thing towards the held one and back. The first third of a movement starts at the current position, to avoid a jump.
    IEnumerator<Wait> CanMergeAnimation(Vector3 atPos)
    {
        StopShiftAnim();
        _actorVisual?.SetDragSorting(true);
        var looks = ActorAnimationStorage;
        var (time, sync, isSyncing) = (0f, looks.MergeShiftTime / 3, true);
        var (stood, from, size) = (TransformPosition, WorldPosition, SizeAtRest);
        var way = atPos - from;
        var to = way == default ? from : from + Vector3.Normalize(way) * looks.WaitingForMergeApproximationRatio;
        while (true)
        {
            isSyncing &= time <= sync;
            if (time > looks.MergeShiftTime) time -= looks.MergeShiftTime;
            var share = Math.Clamp(looks.MergeShiftCurve.At(Math.Clamp(time / looks.MergeShiftTime, 0, 1)), 0, 1);
            var place = Vector3.Lerp(from, to, share);
            TransformPosition = isSyncing ? Vector3.Lerp(stood, place, Math.Clamp(time / sync, 0, 1)) : place;
            Object.Scale = new(size * float.Lerp(1, looks.WaitingForMergeBounceScale, share), 1);
            yield return Wait.Frame;
            time += Clock.Delta;
        }
    }
}
