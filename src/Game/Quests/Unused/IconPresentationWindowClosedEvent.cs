namespace Qel.Vo.Events;

public sealed class IconPresentationWindowClosedEvent(IconUIType iconType, Vector3 position) : EventBase
{
    public IconUIType IconType { get; } = iconType;
    public Vector3 Position { get; } = position;
}
