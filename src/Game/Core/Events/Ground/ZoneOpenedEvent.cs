namespace Qel.Vo.Events;

public sealed class ZoneOpenedEvent(int zoneId) : EventBase
{
    public int ZoneId { get; } = zoneId;
}
