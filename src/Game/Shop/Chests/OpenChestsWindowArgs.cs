namespace Qel.Vo.UI;

public sealed record OpenChestsWindowArgs(OnTapChest ChestAction) : IWindowArgs;
