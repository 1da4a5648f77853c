namespace Qel.Vo.Data;

[Serializable]
public sealed class CampModel : IPlayerModel, IExitTimeModel
{
    List<AreaData> _areasData = [];
    public Biome CampBiome = Biome.Summer;
    public List<ActorItemData> UncollectedObjects = [];
    public List<ActorItemData> UncollectedRewardObjects = [];
    public List<ActorItemData> UncollectedStoreObjects = [];
    int _maxBirdPower;
    int _birdPoints;
    UncollectedRewardsModel? _unclaimedTrailerRewards = new();
    UncollectedRewardsModel? _unclaimedBubbleRewards = new();
    int _exitTime;
    CollectedAreaActorsContainer _collectedAreaActorsContainer = new();
    BirdPointModel? _birdPointModel;
    public int CampVisitsCount;
    public int HealedTilesCount;
    ActorDiscoveringModel? _actorDiscoveringModel;
    public List<int> OpenedChainsIDs = [];
    public List<BaseActorItem> DiscoveredActors = [];
    public DailyRewardManager DailyRewardManager = new();
    public List<int> OpenedTileGroups = [];
    public List<int> AbleToUnlockTileGroups = [];
    List<int> _completedQuests = [];
    public int BirdSleepEndTime;

    public List<AreaData> AreaDatas => _areasData;
    public UncollectedRewardsModel UnclaimedTrailerRewards => _unclaimedTrailerRewards ??= new();
    public UncollectedRewardsModel UnclaimedBubbleRewards => _unclaimedBubbleRewards ??= new();
    public int ExitTime => _exitTime;
    public BirdPointModel BirdPointModel => _birdPointModel ??= new();
    internal bool HasBirdPointModel => _birdPointModel != null;

    // These also work on older saves, which hold the points in the camp itself.
    internal int SavedBirdPoints => _birdPointModel?.BirdPoints ?? _birdPoints;
    internal int SavedMaxBirdPower => _birdPointModel?.MaxBirdPower ?? _maxBirdPower;
    public ActorDiscoveringModel ActorDiscoveringModel => _actorDiscoveringModel ??= new();
    public List<int> CompletedQuests => _completedQuests;

    public void Init(bool isNewCreatedObject)
    {
        DailyRewardManager.Init();
        TakeOverOlderSave();
        this.On<SavePrepareEvent>(SaveData);
        UnclaimedTrailerRewards.AddUnclaimedCallback(OnTrailerChanged);
    }

    public void Dispose()
    {
        DailyRewardManager.Dispose();
        UnclaimedTrailerRewards.Dispose();
        EventObserversDisposer.ClearEventObservers(this);
    }

    /// <summary>Does nothing outside the camp, so that the camp keeps its state from the last visit.</summary>
    public void SaveData(SavePrepareEvent e)
    {
        if (!GameLevelManager.IsCamp()) return;
        if (GameLevelManager.CurrentMapData != null) BirdSleepEndTime = BirdhousesContainer.GetAllBirdHouseEndTime(IngameActivityType.None);
        _exitTime = TimeController.Timestamp;
    }

    public void AddActorToArea(int areaId)
    {
        if (FindArea(areaId) is not { } area) _areasData.Add(area = new(areaId));
        area.GivenItemsCount++;
    }

    public int GetAreaGivenActorsCount(int areaId) => FindArea(areaId)?.GivenItemsCount ?? 0;

    public void AddCollectedAreaActor(ActorStaticType totemType, int count)
    {
        _collectedAreaActorsContainer.AddAreaActor(totemType, count);
        new AreaActorGivenEvent().Invoke();
    }

    public int GetCollectedAreaActorCount(ActorStaticType totemType) => _collectedAreaActorsContainer.GetAreaActorsCount(totemType);

    public void UnlockZone(int zoneId)
    {
        if (OpenedTileGroups.Contains(zoneId)) return;
        OpenedTileGroups.Add(zoneId);
        new AnalyticCampAreaEvent(zoneId, "camp_zone_activated").Invoke();
    }

    public List<int> GetPremiumTileGroup() => OpenedTileGroups.FindAll(ZonesConfigStorage.Instance.IsPremiumGroup);

    public List<int> GetCommonTileGroup() => OpenedTileGroups.FindAll(zone => !ZonesConfigStorage.Instance.IsPremiumGroup(zone));

    static void OnTrailerChanged(ActorItemData? reward) => new CampModelEvent(CampModelEvent.Type.RewardAdded).Invoke();

    AreaData? FindArea(int areaId) => _areasData.Find(area => area.AreaID == areaId);

    // Moves data of older saves from the camp into its models. Each part moves only once.
    void TakeOverOlderSave()
    {
        if (_maxBirdPower + _birdPoints > 0) BirdPointModel.Migrate(_birdPoints, _maxBirdPower);
        (_birdPoints, _maxBirdPower) = (0, 0);

        if (OpenedChainsIDs is { Count: > 0 } || DiscoveredActors is { Count: > 0 }) ActorDiscoveringModel.Migrate(OpenedChainsIDs ?? [], DiscoveredActors ?? []);
        (OpenedChainsIDs, DiscoveredActors) = ([], []);

        if (UncollectedStoreObjects is { Count: > 0 }) UnclaimedBubbleRewards.Migrate(UncollectedStoreObjects);
        if (UncollectedRewardObjects is { Count: > 0 }) UnclaimedTrailerRewards.Migrate(UncollectedRewardObjects);
        (UncollectedStoreObjects, UncollectedRewardObjects) = ([], []);

        var statistics = PlayerProfile.Instance.StatisticsModel;
        if (_exitTime == 0) (_exitTime, statistics.ExitFromCampTime) = (statistics.ExitFromCampTime, 0);
    }
}
