namespace Qel.Vo;

/// <summary>Durations, distances and curves of the animations on the field.</summary>
[Path("Storage/ActorAnimationStorage")]
public sealed class ActorAnimationStorage : DataAssetSingleton<ActorAnimationStorage>
{
    public Curve MergeShiftCurve { get; internal set; } = Curve.Line;
    public float MergeShiftTime { get; internal set; } = .6f;
    public Curve ShiftCurve { get; internal set; } = Curve.Line;
    public float ShiftTime { get; internal set; } = .1f;
    public float WaitingForMergeBounceScale { get; internal set; } = 1.15f;
    public float WaitingForMergeApproximationRatio { get; internal set; } = .44f;
    public float TapScaleReactionCooldown { get; internal set; } = 3;
    public float AmplitudeEnergyRefillMovement { get; internal set; } = 1.5f;
    public BounceAnimationData TileActorTapBounce { get; internal set; } = new();
    public BounceAnimationData SpawnBounce { get; internal set; } = new();
    public float DynamicActorsSpawnShiftDistance { get; internal set; }
    public BounceAnimationData CollectedWaterBounce { get; internal set; } = new();
    public IReadOnlyList<Vector2> DraggedWaterDropScales { get; internal set; } = [new(.8f), new(1)];
    public BounceAnimationData FountainMergeResultBounce { get; internal set; } = new();
    public BounceAnimationData MergeProcessBounce { get; internal set; } = new();
    public GlobalEnums.OneShotSoundType DynamicActorMergeSound { get; internal set; } = GlobalEnums.OneShotSoundType.BirdTweet;
}
