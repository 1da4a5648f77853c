namespace Qel.Vo.Data;

[Serializable]
public sealed class DailyChestItemData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType)
{
    int _dropId;

    public int DropId { get => _dropId; set => _dropId = value; }
}
