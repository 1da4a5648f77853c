namespace Qel.Vo.Data;

[Serializable]
public sealed class FlowerBushesItemData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType)
{
    int tick_amount = -1;
    int tick_activation;
    int currentWaterCount;
    float currentTickTime;

    public int CurrentTickAmount { get => tick_amount; set => tick_amount = value; }
    public int TickActivation { get => tick_activation; set => tick_activation = value; }
    public int CurrentWaterCount { get => currentWaterCount; set => currentWaterCount = value; }
    public float CurrentTickTime { get => currentTickTime; set => currentTickTime = value; }
}
