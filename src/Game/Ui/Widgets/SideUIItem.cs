namespace Qel.Vo.UI;

public sealed record SideUIItem(SceneObject Item, SideUIItem.Side DockSide)
{
    public enum Side { Top, Bottom, Left, Right }
}
