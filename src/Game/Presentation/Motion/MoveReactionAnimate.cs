namespace Qel.Vo;

/// <summary>Lets a thing swing while it is carried, and rock when it is put down or pushed.</summary>
public sealed class MoveReactionAnimate : Component, IActorComponentInitable
{
    const float Rest = .004f, FramesASecond = 60, SpringPower = 7, DampingPower = 10, MaxAngle = 30;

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

    /// <summary>Pushes the thing; positive values come from the right.</summary>
    internal void Nudge(float push)
    {
        deflection = push;
        Begin();
    }

    // The routine runs only from the first touch until the thing is still again, so that resting things cost no time.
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

    // Long frames are divided into small steps, since the swing would otherwise grow without end.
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
        deflection += ((target!.TransformPosition.X - anchorPosX) * SpringPower - deflection * DampingPower) * seconds;
        anchorPosX += deflection * seconds * FramesASecond;
        SetDeflection(deflection);
    }

    void SetDeflection(float value) => targetTransform.Angles = new(0, 0, Math.Clamp(MaxAngle * value, -MaxAngle, MaxAngle));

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
