namespace Qel.Vo.Data;

[Serializable]
public sealed class ToombstoneItemData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType)
{
    float timeTap;
    float currentTimeSpawn;
    float currentTimeTap;

    public float TimeTap { get => timeTap; set => timeTap = value; }
    public float CurrentTimeSpawn { get => currentTimeSpawn; set => currentTimeSpawn = value; }
    public float CurrentTimeTap { get => currentTimeTap; set => currentTimeTap = value; }
}
