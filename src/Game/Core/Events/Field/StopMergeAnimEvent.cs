namespace Qel.Vo.Events.Game;

public sealed class StopMergeAnimEvent : EventBase;
