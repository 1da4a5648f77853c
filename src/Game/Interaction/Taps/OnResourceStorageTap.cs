namespace Qel.Vo;

/// <summary>Hands out the things that a storage has made, or shows how long the next one takes.</summary>
public sealed class OnResourceStorageTap : OnTapAction
{
    const float GrowSeconds = .3f, BubbleGrowSeconds = 1.5f;
    static readonly Vector3 _above = new(0, 1, 0);

    ActorResourceStorage _actorResStorage = null!;

    [Inject] internal OnTapPopup? _onTapPopup;

    ResourceStorageItemData Storage => _actorResStorage.ResourceStorageData;

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        _actorResStorage = (ActorResourceStorage)actor;
    }

    /// <summary>True while the storage still has things to hand out.</summary>
    public override bool Launch()
    {
        // The storage stays selected until it has handed something out.
        _isSelectionReset = false;
        if (!Storage.IsWaitingForTap) _onTapPopup?.Show(Target, Storage.ObjectToSpawn, Storage.TimeRemainBeforeSpawn);
        else if (NearestTiles() is { Count: > 0 } tiles) HandOut(tiles);
        else SayThereIsNoRoom();
        return Storage.IsWaitingForTap;
    }

    void HandOut(List<TileData> tiles)
    {
        for (var left = DropConfigStorage.Instance.GetDrop(GlobalEnums.EventType.tap, (int)Storage.ObjectType)?.Value ?? 1; left > 0; left--)
        {
            if (tiles.Count > 0) Give(Storage.ObjectToSpawn, tiles, GrowSeconds);
            else if (Core.ActorsLayer.SpawnNewBubbleWithItem(Target.TransformPosition + _above, Storage.ObjectToSpawn) is { } bubble) ActorsHelpers.AnimateScaleAppear(bubble, BubbleGrowSeconds);
        }
        _actorResStorage.OnObjectReceivedByTap();
        ReportActivation();
        _isSelectionReset = true;
    }
}
