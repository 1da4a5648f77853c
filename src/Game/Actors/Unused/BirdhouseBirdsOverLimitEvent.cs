namespace Qel.Vo.Events;

public sealed class BirdhouseBirdsOverLimitEvent : EventBase;
