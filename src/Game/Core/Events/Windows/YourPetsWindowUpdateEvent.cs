namespace Qel.Vo.Events;

public sealed class YourPetsWindowUpdateEvent : EventBase;
