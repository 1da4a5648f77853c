namespace Qel.Vo.Data;

[Serializable]
public sealed class PurpleStarItemData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType)
{
    int crystalCount;
    bool dataInitialized;
    List<ActorStaticType>? respawnItemDrop;
    ActorStaticType respawnActorStatic;

    public int CrystalCount { get => crystalCount; set => crystalCount = value; }
    public bool DataInitialized { get => dataInitialized; set => dataInitialized = value; }
    public List<ActorStaticType>? RespawnItemDrop { get => respawnItemDrop; set => respawnItemDrop = value; }
    public ActorStaticType RespawnActorStatic { get => respawnActorStatic; set => respawnActorStatic = value; }
}
