namespace Qel.Vo;

public sealed record IngameActivityInfoWindowArgs(IngameActivityType IngameActivityType) : IWindowArgs;
