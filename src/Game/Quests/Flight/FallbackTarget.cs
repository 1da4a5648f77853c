namespace Qel.Vo.UI.RewardAnimation;

/// <summary>The target for rewards that have no other one.</summary>
public sealed class FallbackTarget : AnimationTarget;
