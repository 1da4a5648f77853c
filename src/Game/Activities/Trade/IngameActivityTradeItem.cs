namespace Qel.Vo.Data;

[Serializable]
public sealed class IngameActivityTradeItem(Enum type, int count)
{
    public ActorTypeSerialized ActorType = new(type);
    public int NededCount = count;
    public int Progress;

    public bool IsTradeDone => Progress >= NededCount;
}
