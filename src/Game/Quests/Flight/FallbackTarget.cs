namespace Qel.Vo.UI.RewardAnimation;

/// <summary>Where things fly that nobody waits for.</summary>
public sealed class FallbackTarget : AnimationTarget;
