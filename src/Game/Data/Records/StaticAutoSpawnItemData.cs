namespace Qel.Vo.Data;

[Serializable]
public class StaticAutoSpawnItemData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType)
{
    /// <summary>The seconds until the next spawn, despite the name, which is part of the save format.</summary>
    public long LastSpawnTimestamp;
}
