namespace Qel.Vo;

/// <summary>Lets an actor glide to where it belongs.</summary>
public sealed class PositionFixRoutine(Actor actor, ActorAnimationStorage actorAnimationStorage)
{
    Routine? _positionFixRoutine;
    Vector3 _targetPosition;

    /// <summary>Called once, when a glide has arrived.</summary>
    public Action? OnPositionFixed { get; set; }

    public bool IsFixingPosNow => _positionFixRoutine is { IsOver: false };

    public void StartPositionFix(Vector3 targetPosition)
    {
        if (actor is ActorStatic cullable) CullingManager.Instance?.DeregisterTile(cullable);
        _targetPosition = targetPosition;
        if (actor.IsAlive() && actor.Object.IsAwake) _positionFixRoutine = actor.Run(Glide());
    }

    public void StopPositionFix(bool isMoveInstant)
    {
        _positionFixRoutine?.Stop();
        _positionFixRoutine = null;
        if (isMoveInstant) actor.TransformPosition = _targetPosition;
    }

    IEnumerator<Wait> Glide()
    {
        var (from, seconds) = (actor.TransformPosition, actorAnimationStorage.ShiftTime);
        for (var time = 0f; time < seconds;)
        {
            time += Clock.Delta;
            actor.TransformPosition = Vector3.Lerp(from, _targetPosition, Math.Clamp(actorAnimationStorage.ShiftCurve.At(Math.Clamp(time / seconds, 0, 1)), 0, 1));
            yield return Wait.Frame;
        }
        var arrived = OnPositionFixed;
        OnPositionFixed = null;
        arrived?.Invoke();
        if (actor is ActorStatic cullable) CullingManager.Instance?.RegisterTile(cullable);
    }
}
