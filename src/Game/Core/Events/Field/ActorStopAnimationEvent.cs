namespace Qel.Vo.Events.Game;

public sealed class ActorStopAnimationEvent : EventBase;
