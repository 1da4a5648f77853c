namespace Qel.Vo.Data;

[Serializable]
public sealed class HarvestByTimeItemData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType), IActorReadyToCollect
{
    float harvestTime;
    bool isReadyToCollect;

    public float HarvestTime { get => harvestTime; set => harvestTime = value; }
    public bool IsReadyToCollect { get => isReadyToCollect; set => isReadyToCollect = value; }
}
