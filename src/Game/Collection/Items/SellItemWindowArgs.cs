namespace Qel.Vo;

public sealed record SellItemWindowArgs(Action SellAction, ActorItemData ActorData, string OwnName = "") : IWindowArgs;
