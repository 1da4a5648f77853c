namespace Qel.Vo.Events;

public sealed class SomeButtonPressedEvent : EventBase;
