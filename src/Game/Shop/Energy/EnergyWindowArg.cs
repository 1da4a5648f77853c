namespace Qel.Vo.UI;

/// <summary>Whether it opens because something costs more energy than there is.</summary>
public sealed record EnergyWindowArg(bool IsEnergyNotEnough) : IWindowArgs;
