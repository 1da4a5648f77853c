namespace Qel.Vo.Data;

[Serializable]
public sealed class StaticIncubatorData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType)
{
    public bool IsInited;
    public int ReleaseBirdTimestamp = -1;
    ActorStaticType _eggType;

    public bool IsEmpty => _eggType == ActorStaticType.Undefined;
    public ActorStaticType EggType => _eggType;

    public void SetEgg(ActorStaticType eggType) => _eggType = eggType;

    public void ReleaseBird() => _eggType = ActorStaticType.Undefined;
}
