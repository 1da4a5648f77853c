namespace Qel.Vo.Events;

public sealed class DayUpdateEvent : EventBase;
