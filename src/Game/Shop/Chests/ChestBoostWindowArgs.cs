namespace Qel.Vo.UI;

/// <summary>What is bought for crystals, and which chest it is about.</summary>
public sealed record ChestBoostWindowArgs(Sprite ChestSprite, int Cost, Action OnBuyClick) : IWindowArgs;
