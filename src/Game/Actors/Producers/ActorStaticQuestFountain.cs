namespace Qel.Vo;

/// <summary>Collects gifts over time and gives one each time it is touched. The first gift comes by itself.</summary>
public sealed partial class ActorStaticQuestFountain : ActorStatic
{
    const float SecondsBeforeFirstReward = 2, SecondsBetweenTries = 15;

    internal ResourceLazyContainer<ItemReadyPopup>? _itemReadyPopupLazy;
    bool _isTracking;
    GameEventObserver<TimeTickEvent>? _timeTickEventObserver;

    public StaticQuestFountainItemData FountainData => (StaticQuestFountainItemData)Data!;
    public ItemReadyPopup? ItemReadyPopup => _itemReadyPopupLazy?.GetResource();
    public int MaxItemCount => this.Param("max_item_count");
    public int TimerMaxValue => Products.AtLeastASecond(this.Param(StaticActorConfig.ObjectGetTimerParam));

    public override void Configurate(ActorItemData data)
    {
        base.Configurate(data);
        StartTrackSpawn();
        ItemReadyPopup?.Configurate(SpawnByTap);
        if (FountainData.ItemCount == -1) (FountainData.Timer, FountainData.ItemCount) = (TimerMaxValue, MaxItemCount);
    }

    public void StartTrackSpawn()
    {
        if (_isTracking || !Object.IsAwake) return;
        _isTracking = true;
        _timeTickEventObserver = new(OnSecondTick);
        if (!FountainData.IsFirstRewardSpawned) Run(SpawnFirstReward());
    }

    public void OnSecondTick(TimeTickEvent e)
    {
        UpdatePopup();
        if (!IsOnLivingLand || FountainData.ItemCount > MaxItemCount) return;
        FountainData.Timer -= e.SecondsPast;
        if (FountainData.Timer > 0) return;
        FountainData.ItemCount++;
        FountainData.Timer = TimerMaxValue;
    }

    public void SpawnByTap()
    {
        if (FountainData.ItemCount < 1) return;
        if (TrySpawnItem(this.Param("drop_2"))) FountainData.ItemCount--;
        new OnActivateObjectEvent(StaticData!.ObjectType).Invoke();
        UpdatePopup();
    }

    public bool TrySpawnItem(int dropId) => IsOnLivingLand && ActorsLayer.SpawnDropByRadius(this, dropId);

    public override void OnBeginDrag(OnBeginDragActor e)
    {
        base.OnBeginDrag(e);
        if (e.TargetActor == this) SpawnByTap();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (IsConfigurated) StartTrackSpawn();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _isTracking = false;
        _timeTickEventObserver?.Unsubscribe();
    }

    bool IsOnLivingLand => CurrentTileData?.IsAlive() == true;

    void UpdatePopup()
    {
        if (FountainData.ItemCount > 0 && IsOnLivingLand) ItemReadyPopup?.ShowRandomDrop(); else ItemReadyPopup?.Hide();
    }

    IEnumerator<Wait> SpawnFirstReward()
    {
        if (!IsOnLivingLand) yield return Wait.EndOfFrame;
        yield return Wait.Seconds(SecondsBeforeFirstReward);
        var drop = this.Param("drop_1");
        while (!FountainData.IsFirstRewardSpawned)
        {
            if (TrySpawnItem(drop)) FountainData.IsFirstRewardSpawned = true; else yield return Wait.Seconds(SecondsBetweenTries);
        }
    }
}
