namespace Qel.Vo.Events.Game;

public sealed class ResourceUpdateEvent(ResourceType type, int newValue) : EventBase
{
    public ResourceType Type { get; } = type;
    public int NewValue { get; } = newValue;
    public int SpendAmount { get; set; }
}
