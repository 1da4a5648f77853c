namespace Qel.Vo.Events;

public sealed class LocalizationUpdateEvent : EventBase;
