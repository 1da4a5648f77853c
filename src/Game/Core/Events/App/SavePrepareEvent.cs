namespace Qel.Vo.Events.Game;

public sealed class SavePrepareEvent : EventBase;
