namespace Qel.Vo.UI;

/// <summary>IsEnergyNotEnough: the window opens because something costs Needed energy, and there is less.</summary>
public sealed record EnergyWindowArg(bool IsEnergyNotEnough, int Needed = 0) : IWindowArgs;
