namespace Qel.Vo;

[Serializable]
public class CollectableItemData(Cell pos, ActorStaticType objectType) : StaticSpawnerItemData(pos, objectType), IActorHp
{
    int _hp = -1;

    public int ActorHp { get => _hp; set => _hp = value; }
}
