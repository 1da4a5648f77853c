namespace Qel.Vo.Data;

[Serializable]
public sealed class StaticActorItem(ActorStaticType staticActor) : BaseActorItem
{
    ActorStaticType _staticActor = staticActor;

    public override ActorStaticType CurStaticActor => _staticActor;
}
