namespace Qel.Vo.UI;

public class SideSlideAnimation : WindowAnimation
{
    internal List<SideUIItem> Items = [];
    internal Picture? _darkBG;
    internal float MainOffset = 1500, AnimTime = .6f;
}
