namespace Qel.Vo;

public sealed class ActorDynamicStorageData(ActorDynamicType actorDynamicType) : ActorStorageData
{
    public ActorDynamicType ActorDynamicType { get; } = actorDynamicType;
    public override Enum ActorType => ActorDynamicType;
}
