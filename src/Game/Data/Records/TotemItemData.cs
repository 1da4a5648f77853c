namespace Qel.Vo.Data;

[Serializable]
public sealed class TotemItemData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType)
{
    int itemCount = -1;

    public int CountLeft { get => itemCount; set => itemCount = value; }
}
