namespace Qel.Vo;

public sealed class OnMerge5ActorsEvent(Vector3 mergeWorldPos, ActorStaticType actorStaticType) : EventBase
{
    public Vector3 MergeWorldPos { get; } = mergeWorldPos;
    public ActorStaticType ActorStaticType { get; } = actorStaticType;
}
