namespace Qel.Vo.Events.Game;

public sealed class ActorUnlockEvent : EventBase;
