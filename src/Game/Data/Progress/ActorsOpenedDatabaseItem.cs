/*
 * Describes one unlocked type and its two flags; CurActorType returns the dynamic type unless it
 * is 0, and otherwise the static one.
 */
namespace Qel.Vo.Data;

[Serializable]
public sealed class ActorsOpenedDatabaseItem
{
    public ActorDynamicType DynamicObjectType;
    public ActorStaticType StaticObjectType;
    public bool IsCollected;
    public bool IsClaimed;

    public Enum CurActorType => DynamicObjectType != 0 ? DynamicObjectType : StaticObjectType;
}
