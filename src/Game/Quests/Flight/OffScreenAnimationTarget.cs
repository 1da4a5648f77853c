namespace Qel.Vo.UI.RewardAnimation;

/// <summary>A target that slides in from the edge of the screen, receives the flying reward and slides out.</summary>
public sealed class OffScreenAnimationTarget : AnimationTarget
{
    readonly Visits _visits;

    public OffScreenAnimationTarget() => _visits = new(() => Object.WorldPosition = Path.StartPosition);

    public OffscreenTargetType Type { get; init; }
    public LineAnimation Path { get; init; } = new();

    public override Vector3 Position => Path.EndPosition;

    public override Tween? AnimationShow() => Path.DoMoveToEnd(Object);

    public override Tween? AnimationHide() => _visits.EndsWith(Path.DoMoveToStart(Object));
}
