namespace Qel.Vo.Data;

[Serializable]
public sealed class SingleItemStaticSpawnerData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType)
{
    public ActorStaticType ItemType;
    public List<ActorStaticType> SpawnList = [];
}
