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
    public ActorDiscoveringModel ActorDiscoveringModel => _actorDiscoveringModel ??= new();
    public List<int> CompletedQuests => _completedQuests;

    public void Init(bool isNewCreatedObject) => DailyRewardManager.Init();

    public void Dispose() { }

    public void SaveData(SavePrepareEvent e) { }

    public void AddActorToArea(int areaId) { }

    public int GetAreaGivenActorsCount(int areaId) => default;

    public void AddCollectedAreaActor(ActorStaticType totemType, int count) { }

    public int GetCollectedAreaActorCount(ActorStaticType totemType) => _collectedAreaActorsContainer.GetAreaActorsCount(totemType);

    public void UnlockZone(int zoneId) { }

    public List<int> GetPremiumTileGroup() => [];

    public List<int> GetCommonTileGroup() => [];
}
