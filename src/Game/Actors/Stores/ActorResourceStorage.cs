namespace Qel.Vo;

/// <summary>Makes a load of coins or bricks now and then, also while nobody plays, and widens the purse.</summary>
public sealed class ActorResourceStorage : ActorStatic
{
    readonly ResourceLazyContainer<ItemReadyPopup> _itemReadyPopupLazy;

    [Inject] internal IExitTimeModel? _iExitTimeModel;
    [Inject] internal SaveListenerBase? _saveListener;
    [Inject] internal BonusResourceCalculator? _bonusResourceCalculator;

    internal ActorResourceStorage()
    {
        Build(StaticTemplate(this, [_itemReadyPopupLazy = Later(() => new ItemReadyPopup())]));
        Object.Attach(new OnResourceStorageTap());
    }

    public ResourceStorageItemData ResourceStorageData => (ResourceStorageItemData)Data!;
    public ItemReadyPopup ItemReadyPopup => _itemReadyPopupLazy.GetResource();

    /// <summary>Stands on living land that can be seen.</summary>
    public bool IsSpawnActive => CurrentTileData is { IsUnderClouds: false } tile && tile.IsAlive();

    public override void Configurate(ActorItemData data)
    {
        base.Configurate(data);
        UpdateBonus();
        if (IsSpawnActive) UpdateSpawnTimer();
        EventObserversDisposer.BindGameEventObserver<TimeTickEvent>(this, OnTimeTick);
        EventObserversDisposer.BindGameEventObserver<TileUncloudedEvent>(this, e => OnTileChanged(e.TileData));
        EventObserversDisposer.BindGameEventObserver<OnHealEvent>(this, e => OnTileChanged(e.TileData));
        EventObserversDisposer.BindGameEventObserver<OnTileLocked>(this, e => OnTileChanged(e.Tile));
        EventObserversDisposer.BindGameEventObserver<ApplicationResumeEvent>(this, _ =>
        {
            if (IsSpawnActive) UpdateSpawnTimer();
        });
        ItemReadyPopup.Configurate(OnTapAction);
        Log.Info($"[ResourceStorage]: time on init {ResourceStorageData.TimeRemainBeforeSpawn}");
        UpdatePopup();
    }

    public void OnSpawnTimerFinish() => UpdatePopup();

    /// <summary>The load was handed out, and the next one is begun.</summary>
    public void OnObjectReceivedByTap()
    {
        ResourceStorageData.ResetSpawnTimer();
        UpdatePopup();
        _saveListener?.StartSaveProcess(false).Forget();
    }

    public override void Dispose()
    {
        base.Dispose();
        _bonusResourceCalculator?.UpdateBonus();
    }

    protected override void OnStarted() => UpdatePopup();

    void OnTimeTick(TimeTickEvent e)
    {
        if (IsSpawnActive) ResourceStorageData.TickSeconds(e.SecondsPast);
        UpdatePopup();
    }

    void OnTileChanged(TileDataBase tile)
    {
        if (tile.position == TilePosition) UpdateBonus();
    }

    // What was made since the last save.
    void UpdateSpawnTimer()
    {
        if (_iExitTimeModel is not { ExitTime: > 0 and var exit }) return;
        // The player may have set the clock back.
        var gone = Math.Max(0, TimeController.Timestamp - exit);
        Log.Info($"[Storage] Time gone {TilePosition} {gone}");
        ResourceStorageData.TickSeconds(gone);
        if (ResourceStorageData.IsWaitingForTap) OnSpawnTimerFinish();
    }

    void UpdateBonus()
    {
        _bonusResourceCalculator?.UpdateBonus();
        UpdatePopup();
    }

    void UpdatePopup()
    {
        if (IsSpawnActive && ResourceStorageData.IsWaitingForTap) ItemReadyPopup.Show(ResourceStorageData.ObjectToSpawn); else ItemReadyPopup.Hide();
    }
}
