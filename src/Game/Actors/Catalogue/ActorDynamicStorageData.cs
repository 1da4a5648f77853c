namespace Qel.Vo;

public sealed class ActorDynamicStorageData(ActorDynamicType actorDynamicType) : ActorStorageData
{
    public ActorDynamicType ActorDynamicType { get; } = actorDynamicType;
    public override Enum ActorType => field ??= ActorDynamicType;

    /// <summary>The puppet; null for types without moving parts.</summary>
    public SkeletonAssetData? SkeletonAssetData { get; set; }

    /// <summary>Whether the type has a puppet.</summary>
    public new bool IsVisualValid => SkeletonAssetData is { IsValid: true };
}
