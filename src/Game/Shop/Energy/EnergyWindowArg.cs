namespace Qel.Vo;

public sealed record EnergyWindowArg(bool IsEnergyNotEnough) : IWindowArgs;
