namespace Qel.Vo.Data;

[Serializable]
public sealed class DailyTradeItem
{
    public int Count;
    public int TaskId;
    public int Experience;
    public ActorStaticType ItemType;
}
