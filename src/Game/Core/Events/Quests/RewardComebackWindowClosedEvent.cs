namespace Qel.Vo.Events;

public sealed class RewardComebackWindowClosedEvent : EventBase;
