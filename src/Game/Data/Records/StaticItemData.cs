namespace Qel.Vo.Data;

[Serializable]
public class StaticItemData(Cell pos, ActorStaticType objectType) : ActorItemData
{
    public Cell currentPosition = pos;
    public ActorStaticType ObjectType = objectType;

    public override Enum CurType => ObjectType;
}
