namespace Qel.Vo.Events;

public sealed class OnAllAnimalsSleeping : EventBase;
