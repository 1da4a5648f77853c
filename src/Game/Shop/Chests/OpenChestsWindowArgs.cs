namespace Qel.Vo.UI;

public sealed class OpenChestsWindowArgs(OnTapChest chest) : IWindowArgs
{
    public OnTapChest Chest { get; } = chest;
}
