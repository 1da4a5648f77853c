namespace Qel.Vo;

/// <summary>Hatches one egg at a time, also while nobody plays.</summary>
public sealed partial class IncubatorActor : ActorStatic
{
    public const string IncubatingDurationParam = "incubating_duration";

    readonly IngamePopupAnimation _popup;
    readonly IncubatorPopup _popupState;

    [Inject] internal ActorTimeTickObserver? _timeTickObserver;

    public StaticIncubatorData IncubatorData => (StaticIncubatorData)Data!;
    public bool IsEmpty => IncubatorData.IsEmpty;
    public StaticActorConfig? Config => GetConfig() as StaticActorConfig;
    public int IncubatingTime => this.Param(IncubatingDurationParam);

    public override void Configurate(ActorItemData data)
    {
        base.Configurate(data);
        IncubatorData.IsInited = true;
        _popupState.Init(this);
        _popupState.SelectButton.Click += OpenIncubatorWindow;
        _timeTickObserver?.AddObservable(this, _ => TryReleaseBird(), false);
        EventObserversDisposer.BindGameEventObserver<TileReadyToActionEvent>(this, e =>
        {
            if (e.Tile.position == TilePosition) UpdatePopup();
        });
    }

    public void OpenIncubatorWindow() => UIManager.Instance.Show<IncubatorWindow>(new IncubatorWindowArgs(this));

    /// <summary>Whether something can hatch in it now.</summary>
    public bool CanTake(ActorStatic thing) => IsEmpty && IsAvailableToAction() && ActorsHelpers.IsEgg(thing.StaticData!.ObjectType);

    /// <summary>Takes an egg off the field.</summary>
    public void SetEgg(ActorStatic egg)
    {
        using var together = new SaveBlockingTransaction();
        IncubatorData.SetEgg(egg.StaticData!.ObjectType);
        IncubatorData.ReleaseBirdTimestamp = TimeController.Timestamp + IncubatingTime;
        ActorsLayer.DestroyActor(egg, 0);
        GlobalEnums.OneShotSoundType.IncubatorUpdate.Play();
        Refresh();
    }

    public void TryReleaseBird()
    {
        // No egg takes longer, also when the clock was set back.
        IncubatorData.ReleaseBirdTimestamp = Math.Min(IncubatorData.ReleaseBirdTimestamp, TimeController.Timestamp + IncubatingTime);
        if (!IsEmpty && TimeController.Timestamp >= IncubatorData.ReleaseBirdTimestamp) ReleaseBird();
    }

    /// <summary>An egg is not lost with its hatchery.</summary>
    public override void OnUsedInMerge() => ReleaseBird();

    protected override void OnStarted()
    {
        Refresh();
        UpdatePopup();
    }

    void ReleaseBird()
    {
        // What never hatches stays where it is.
        if (IsEmpty || ActorConfigStorage.Instance.GetStaticObject(IncubatorData.EggType) is not { evolve_Dynamic: not 0 and var bird }) return;
        using var together = new SaveBlockingTransaction();
        if (ActorsLayer.SpawnNewDynamicActor(bird, TransformPosition, false, false) == null) return;
        IncubatorData.ReleaseBird();
        ArtEffects.Hatch().PlayBy(this);
        GlobalEnums.OneShotSoundType.BirdTweet.Play();
        Refresh();
    }

    void Refresh()
    {
        if (IsEmpty) _popupState.SetEmptyState(); else _popupState.SetFilledState();
        (ActorVisual as ContentVisual)?.UpdateParts();
    }

    void UpdatePopup()
    {
        if (CurrentTileData is { IsAvailableToAction: true }) _popup.Show(false); else _popup.Hide(false);
    }
}
