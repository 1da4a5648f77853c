namespace Qel.Vo;

/// <summary>Gives all its things at once, one time only, and stays as a decoration.</summary>
public sealed class OnTapSmallTotem : OnTapTimed
{
    const float BubbleGrowSeconds = .7f;

    readonly List<ActorStaticType> _possibleDrop = [];

    SmallTotemItemData Totem => (SmallTotemItemData)Target.Data!;
    StaticActorConfig Row => (StaticActorConfig)Target.GetConfig()!;

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        _possibleDrop.AddRange(DropConfigStorage.Instance.GetDropsWithEachChance(Row.Drop_ID).SelectMany(row => row.GetStaticsDropCount()));
        StaticTarget!.WhenLandChanges(UpdatePopup);
    }

    public override bool Launch()
    {
        if (Totem.IsSpawned) return true;
        Totem.IsSpawned = true;
        HashSet<Cell> free = [.. Core.GroundLayer.GetFreeTileByRadius(StaticTarget!, Row.SpawnRadius).Select(tile => tile.position)];
        var left = new List<ActorStaticType>();
        foreach (var type in _possibleDrop)
        {
            if (!GroundLayer.TryFindTilePosForActor(type, free, out var cell)) left.Add(type);
            else Core.ActorsLayer.SpawnNewStaticActor(type, cell, SpawnCause.Undefined)?.LeapOut(Target.TransformPosition);
        }
        if (left.Count > 0 && Core.ActorsLayer.SpawnNewBubbleWithItems(Target.TransformPosition, left) is { } bubble) ActorsHelpers.AnimateScaleAppear(bubble, BubbleGrowSeconds);
        PlayAudioEffect(0);
        UpdatePopup();
        return true;
    }

    protected override void OnStarted() => UpdatePopup();

    void UpdatePopup() => ShowReady(!Totem.IsSpawned && IsOnLivingLand ? _possibleDrop[0] : null);
}
