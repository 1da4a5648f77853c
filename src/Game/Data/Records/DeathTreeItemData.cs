namespace Qel.Vo;

[Serializable]
public sealed class DeathTreeItemData(Cell pos, ActorStaticType objectType) : CollectableItemData(pos, objectType), IActorTime, IActorCountLeft
{
    int _time = -1;
    int _itemsSpawnLeft = -1;

    public long Time { get => _time; set => _time = (int)value; }
    public int CountLeft { get => _itemsSpawnLeft; set => _itemsSpawnLeft = value; }
}
