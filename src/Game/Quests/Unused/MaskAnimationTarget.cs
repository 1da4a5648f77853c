namespace Qel.Vo.UI.RewardAnimation;

/// <summary>A target that is not registered, so only its owner sends things to it.</summary>
public sealed class MaskAnimationTarget : AnimationTarget;
