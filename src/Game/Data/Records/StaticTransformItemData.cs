namespace Qel.Vo.Data;

[Serializable]
public sealed class StaticTransformItemData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType), IActorTime
{
    int _transformTime = -1;

    public long Time { get => _transformTime; set => _transformTime = (int)value; }
}
