namespace Qel.Vo.Data;

[Serializable]
public sealed class CollectedAreaActorsContainer
{
    List<CollectedAreaActor> _collectedTotems = [];

    public void AddAreaActor(ActorStaticType type, int count) => Find(type).Count += count;

    public void TryAddAreaActorType(ActorStaticType type) => Find(type);

    public int GetAreaActorsCount(ActorStaticType type) => Find(type).Count;

    CollectedAreaActor Find(ActorStaticType type)
    {
        if (_collectedTotems.Find(totem => totem.AreaActorType == type) is { } known) return known;
        _collectedTotems.Add(new(type));
        return _collectedTotems[^1];
    }
}
