namespace Qel.Vo.UI;

public sealed class IconPresentationWindowArgs(IconUIType iconType) : IWindowArgs
{
    public IconUIType IconType { get; } = iconType;
}
