namespace Qel.Vo.Events;

public sealed class PlayerProfileInitedEvent : EventBase;
