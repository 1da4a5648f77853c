namespace Qel.Vo.Events;

public sealed class ResourceCountersChanged(ResourceCountersPanel panel, bool active) : EventBase
{
    public ResourceCountersPanel Panel { get; } = panel;
    public bool Active { get; } = active;
}
