namespace Qel.Vo.Data;

[Serializable]
public sealed class WaterGeneratorItemData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType)
{
    float currentTimer;

    public float CurrentTimer { get => currentTimer; set => currentTimer = value; }
}
