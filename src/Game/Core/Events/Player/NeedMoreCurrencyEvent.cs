namespace Qel.Vo.Events;

public sealed class NeedMoreCurrencyEvent(ResourceType resourceType) : EventBase
{
    public ResourceType ResourceType { get; } = resourceType;
}
