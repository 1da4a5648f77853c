namespace Qel.Vo.Events.Game;

public sealed class ActorSpawnEvent(Actor actor, SpawnCause spawnCause) : EventBase
{
    public Actor Actor { get; } = actor;
    public SpawnCause SpawnCause { get; } = spawnCause;
}
