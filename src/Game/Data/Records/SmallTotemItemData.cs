namespace Qel.Vo.Data;

[Serializable]
public sealed class SmallTotemItemData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType)
{
    bool isSpawned;

    public bool IsSpawned { get => isSpawned; set => isSpawned = value; }
}
