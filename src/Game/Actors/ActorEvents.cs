namespace Qel.Vo.Events.Game
{
    public sealed class ActorSpawnEvent(Actor actor, SpawnCause spawnCause) : EventBase
    {
        public Actor Actor { get; } = actor;
        public SpawnCause SpawnCause { get; } = spawnCause;
    }

    public sealed class ActorDeleteEvent(Actor actor) : EventBase
    {
        public Actor Actor { get; } = actor;
    }
}

namespace Qel.Vo.Events
{
    public sealed class ActorAddToGame(Actor actor) : EventBase
    {
        public Actor Actor { get; } = actor;
    }

    public sealed class ActorGerminateEvent(ActorStaticType transformedActor) : EventBase
    {
        public ActorStaticType TransformedActor { get; } = transformedActor;
    }

    public sealed class ActorStaticSpawnFailEvent : EventBase;

    public sealed class OnActorSold(Actor actor, int price) : EventBase
    {
        public Actor Actor { get; } = actor;
        public int Price { get; } = price;
    }
}

namespace Qel.Events
{
    public sealed class AdWathedEvent : EventBase;
}
