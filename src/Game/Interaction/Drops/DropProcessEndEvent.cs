namespace Qel.Vo;

public sealed class DropProcessEndEvent : EventBase;
