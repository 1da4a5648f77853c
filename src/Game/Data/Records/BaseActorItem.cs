namespace Qel.Vo.Data;

/// <summary>A discovered type in the format of older saves.</summary>
[Serializable]
public abstract class BaseActorItem
{
    public virtual ActorStaticType CurStaticActor => 0;
    public virtual ActorDynamicType CurDynamicActor => 0;

    public bool IsCurActor(ActorItemData data) => data.IsCurType(CurDynamicActor) || data.IsCurType(CurStaticActor);

    public bool IsCurActor(Enum e) => CurStaticActor.Equals(e) || CurDynamicActor.Equals(e);
}
