namespace Qel.Vo;

public sealed record RateUsWindowArg(Action OnHideAction) : IWindowArgs;
