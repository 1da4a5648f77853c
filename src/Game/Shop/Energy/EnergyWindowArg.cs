namespace Qel.Vo.UI;

/// <summary>IsEnergyNotEnough is true when the window opens because something costs Needed energy and there is less.</summary>
public sealed record EnergyWindowArg(bool IsEnergyNotEnough, int Needed = 0) : IWindowArgs;
