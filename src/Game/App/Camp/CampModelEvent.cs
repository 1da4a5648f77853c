namespace Qel.Vo;

public sealed class CampModelEvent(CampModelEvent.Type eventType) : EventBase
{
    public enum Type { RewardAdded }

    public Type EventType { get; } = eventType;
}
