namespace Qel.Vo.UI;

/// <summary>The extra's price, the picture of its chest, and the action that a purchase starts.</summary>
public sealed record ChestBoostWindowArgs(Sprite ChestSprite, int Cost, Action OnBuyClick) : IWindowArgs;
