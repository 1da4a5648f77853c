namespace Qel.Vo.Data;

/// <summary>A discovered type as older saves hold it.</summary>
[Serializable]
public abstract class BaseActorItem
{
    public virtual ActorStaticType CurStaticActor => 0;
    public virtual ActorDynamicType CurDynamicActor => 0;

    public bool IsCurActor(ActorItemData data) => data.IsCurType(CurDynamicActor) || data.IsCurType(CurStaticActor);

    public bool IsCurActor(Enum e) => CurStaticActor.Equals(e) || CurDynamicActor.Equals(e);
}
