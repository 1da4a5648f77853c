namespace Qel.Vo.Events.Game;

public sealed class AnimalEnterHouseEvent : EventBase;
