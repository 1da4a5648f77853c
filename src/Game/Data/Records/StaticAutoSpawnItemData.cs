namespace Qel.Vo.Data;

[Serializable]
public class StaticAutoSpawnItemData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType)
{
    /// <summary>Seconds left until the next object, whatever the name says.</summary>
    public long LastSpawnTimestamp;
}
