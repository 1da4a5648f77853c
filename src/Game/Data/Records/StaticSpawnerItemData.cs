namespace Qel.Vo.Data;

[Serializable]
public class StaticSpawnerItemData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType)
{
    public List<ActorStaticType> SpawnList = [];
    bool Unlocked;

    public bool IsUnlocked => Unlocked;
    public int Price => ActorConfigStorage.Instance.GetStaticObject(ObjectType)?.Params.GetParam("price") ?? 0;

    public void Unlock() => Unlocked = true;

    public StaticSpawnerItemData AddToSpawn(ActorStaticType item)
    {
        SpawnList.Add(item);
        return this;
    }

    public StaticSpawnerItemData AddToSpawn(List<ActorStaticType> items)
    {
        SpawnList.AddRange(items);
        return this;
    }
}
