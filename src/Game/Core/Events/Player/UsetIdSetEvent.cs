namespace Qel.Vo.Events;

public sealed class UsetIdSetEvent : EventBase;
