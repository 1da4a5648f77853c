namespace Qel.Vo.Events;

public sealed class TimePausedEvent : EventBase;
