namespace Qel.Vo.Data;

[Serializable]
public sealed class CollectedAreaActor(ActorStaticType type)
{
    public ActorStaticType AreaActorType = type;
    public int Count;
}
