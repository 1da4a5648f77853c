namespace Qel.Vo.UI.RewardAnimation;

/// <summary>A place that only its owner sends things to.</summary>
public sealed class MaskAnimationTarget : AnimationTarget;
