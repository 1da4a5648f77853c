namespace Qel.Vo;

/// <summary>Lets a thing swing like a hanging bell while it is carried, and rock when it is put down or pushed.</summary>
public sealed class MoveReactionAnimate : Component, IActorComponentInitable
{
    const float Rest = .004f, FramesASecond = 60;

    internal float springPower = 7, dummingPower = 10, maxAngle = 30;
    Actor? target;
    Routine? _swing;
    float deflection, anchorPosX;

    public required SceneObject targetTransform { internal get; init; }

    public void InitActor(Actor actor)
    {
        Bind(false);
        target = actor;
        Bind(Object.IsAwake);
    }

    protected override void OnEnabled() => Bind(true);

    protected override void OnDisabled()
    {
        Bind(false);
        SetDeflection(deflection = 0);
    }

    /// <summary>Something has hit it, from the right for more than 0.</summary>
    internal void Nudge(float push)
    {
        deflection = push;
        Begin();
    }

    // What rests costs nothing: it swings from the first touch until it hangs still again.
    void Begin(Action? _ = null)
    {
        if (_swing is { IsOver: false }) return;
        anchorPosX = target!.TransformPosition.X;
        _swing = Run(Swing());
    }

    void EndMoveHandler()
    {
        deflection = deflection >= 0 ? 1 : -1;
        Begin();
    }

    // In small steps, or it would swing itself up when frames are long.
    IEnumerator<Wait> Swing()
    {
        do
        {
            yield return Wait.Frame;
            var steps = Math.Max(1, (int)MathF.Ceiling(Clock.Delta * FramesASecond - .5f));
            for (var i = 0; i < steps; i++) UpdateDeflection(Clock.Delta / steps);
        }
        while (target is { IsUserInteracted: true } or { PositionFixRoutine.IsFixingPosNow: true } || MathF.Abs(deflection) > Rest);
        SetDeflection(deflection = 0);
    }

    void UpdateDeflection(float seconds)
    {
        deflection += ((target!.TransformPosition.X - anchorPosX) * springPower - deflection * dummingPower) * seconds;
        anchorPosX += deflection * seconds * FramesASecond;
        SetDeflection(deflection);
    }

    void SetDeflection(float value) => targetTransform.Angles = new(0, 0, Math.Clamp(maxAngle * value, -maxAngle, maxAngle));

    void Bind(bool isBound)
    {
        if (target == null) return;
        target.PointerDown -= Begin;
        target.EndDrag -= EndMoveHandler;
        target.DragImpact -= EndMoveHandler;
        if (!isBound) return;
        target.PointerDown += Begin;
        target.EndDrag += EndMoveHandler;
        target.DragImpact += EndMoveHandler;
    }
}
