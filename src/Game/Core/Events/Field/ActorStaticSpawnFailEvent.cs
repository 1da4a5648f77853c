namespace Qel.Vo.Events;

public sealed class ActorStaticSpawnFailEvent : EventBase;
