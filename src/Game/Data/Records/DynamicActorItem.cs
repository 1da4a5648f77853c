namespace Qel.Vo.Data;

[Serializable]
public sealed class DynamicActorItem(ActorDynamicType dynamicActor) : BaseActorItem
{
    ActorDynamicType _dynamicActor = dynamicActor;

    public override ActorDynamicType CurDynamicActor => _dynamicActor;
}
