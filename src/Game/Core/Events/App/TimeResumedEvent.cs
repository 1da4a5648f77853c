namespace Qel.Vo.Events;

public sealed class TimeResumedEvent : EventBase;
