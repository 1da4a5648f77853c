namespace Qel.Vo.Events;

public sealed class OnActivateObjectEvent(Enum actorType) : EventBase
{
    public Enum ActorType { get; } = actorType;
    public Vector3 Position { get; set; }
    public bool ChainReaction { get; set; }
}
