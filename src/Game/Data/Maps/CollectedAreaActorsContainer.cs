namespace Qel.Vo.Data;

[Serializable]
public sealed class CollectedAreaActorsContainer
{
    List<CollectedAreaActor> _collectedTotems = [];

    public void AddAreaActor(ActorStaticType type, int count) { }

    public void TryAddAreaActorType(ActorStaticType type) { }

    public int GetAreaActorsCount(ActorStaticType type) => default;
}
