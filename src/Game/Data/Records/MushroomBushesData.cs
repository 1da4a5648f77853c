namespace Qel.Vo.Data;

[Serializable]
public sealed class MushroomBushesData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType)
{
    float currentTimeSpawn;
    float currentTimeTap;
    int currentWaterCount = -1;

    public float CurrentTimeSpawn { get => currentTimeSpawn; set => currentTimeSpawn = value; }
    public float CurrentTimeTap { get => currentTimeTap; set => currentTimeTap = value; }
    public int CurrentWaterCount { get => currentWaterCount; set => currentWaterCount = value; }
}
