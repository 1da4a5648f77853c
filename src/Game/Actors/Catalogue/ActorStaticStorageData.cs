namespace Qel.Vo;

public sealed class ActorStaticStorageData(ActorStaticType actorStaticType) : ActorStorageData
{
    public ActorStaticType ActorStaticType { get; } = actorStaticType;
    public override Enum ActorType => ActorStaticType;
}
