namespace Qel.Vo.Data;

[Serializable]
public sealed class IngameActivityItem(IngameActivityConfig config) : IExitTimeModel, IDisposable
{
    public IngameActivityType ActivityType = config.activity_type;
    public int EndTimestamp = int.MaxValue;
    public int TrophyPointsCount;
    public int TrophyPointsCountOnPrevious;
    public int CurrentStep;
    public bool IsPremiumActivated;
    public long Playtime;
    int _exitTime;
    [NonSerialized] public bool IsInEndingProcess;
    UncollectedRewardsModel _uncollectedRewards = new();
    public List<IngameActivityTradeItem> TradeItems = config.GetTradeItems();
    public IngameActivityTrophyRoadItem TrophyRoadItem = new(config.activity_type);
    DailyRewardManager _dailyReward = new();
    ActorDiscoveringModel _actorDiscoveringModel = new();
    BirdPointModel _birdPointModel = new();
    List<int> _completedQuests = [];
    IngameActivityAdditionalItem? _ingameActivityAdditionalItem;

    public int ExitTime => _exitTime;
    public UncollectedRewardsModel UncollectedRewards => _uncollectedRewards;
    public DailyRewardManager DailyReward => _dailyReward;
    public ActorDiscoveringModel ActorDiscoveringModel => _actorDiscoveringModel;
    public BirdPointModel BirdPointModel => _birdPointModel;
    public List<int> CompletedQuests => _completedQuests;
    public IngameActivityAdditionalItem? IngameActivityAdditionalItem => _ingameActivityAdditionalItem;

    public void Configurate() { }

    public void StartActivity() { }

    public bool IsTradeDone() => TradeItems.TrueForAll(item => item.IsTradeDone);

    public IngameActivityConfig? GetConfig() => IngameActivityConfigStorage.Instance.GetIngameActivityConfig(ActivityType);

    public int GetAvailableRewardCount() => default;

    public void OpenIngameActivityLevel() { }

    public void Dispose() { }
}
