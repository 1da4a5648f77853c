namespace Qel.Vo.Events;

public sealed class AllLandHealedEvent : EventBase;
