namespace Qel.Vo.Events;

public sealed class AreaActorGivenEvent : EventBase;
