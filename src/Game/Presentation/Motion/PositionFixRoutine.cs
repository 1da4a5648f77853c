namespace Qel.Vo;

/// <summary>Lets an actor glide to its position. When the actor is deactivated on the way, it is moved there at once.</summary>
public sealed class PositionFixRoutine(Actor actor, ActorAnimationStorage actorAnimationStorage)
{
    Routine? _positionFixRoutine;
    Vector3 _targetPosition;
    bool _isGliding;

    /// <summary>Called once at the end of the next glide.</summary>
    public Action? OnPositionFixed { get; set; }

    public bool IsFixingPosNow => _isGliding;

    public void StartPositionFix(Vector3 targetPosition, Func<float, float>? ease = null) => StartPositionFix(targetPosition, actorAnimationStorage.ShiftTime, ease);

    public void StartPositionFix(Vector3 targetPosition, float seconds, Func<float, float>? ease = null)
    {
        if (actor is ActorStatic cullable) CullingManager.Instance?.DeregisterTile(cullable);
        _targetPosition = targetPosition;
        if (!actor.IsAlive() || !actor.Object.IsAwake) return;
        _isGliding = true;
        _positionFixRoutine = actor.Run(Glide(seconds, ease ?? actorAnimationStorage.ShiftCurve.At));
    }

    public void StopPositionFix(bool isMoveInstant)
    {
        _isGliding = false;
        _positionFixRoutine?.Stop();
        _positionFixRoutine = null;
        if (isMoveInstant) actor.TransformPosition = _targetPosition;
    }

    IEnumerator<Wait> Glide(float seconds, Func<float, float> ease)
    {
        try
        {
            var from = actor.TransformPosition;
            for (var time = 0f; time < seconds;)
            {
                time += Clock.Delta;
                actor.TransformPosition = Vector3.Lerp(from, _targetPosition, Math.Clamp(ease(Math.Clamp(time / seconds, 0, 1)), 0, 1));
                yield return Wait.Frame;
            }
        }
        finally
        {
            if (_isGliding) Arrive();
        }
    }

    void Arrive()
    {
        _isGliding = false;
        actor.TransformPosition = _targetPosition;
        var arrived = OnPositionFixed;
        OnPositionFixed = null;
        arrived?.Invoke();
        if (actor is ActorStatic cullable) CullingManager.Instance?.RegisterTile(cullable);
    }
}
