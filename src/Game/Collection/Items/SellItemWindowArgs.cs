namespace Qel.Vo;

public sealed record SellItemWindowArgs(Action SellAction, ActorItemData ActorData) : IWindowArgs;
