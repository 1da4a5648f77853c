namespace Qel.Vo.Rewards;

/// <summary>Tells whether today's chest can be collected, and which drop it contains.</summary>
[Serializable]
public sealed class DailyRewardManager : IDisposable
{
    bool rewardIsReady;
    int _curDropID;
    int _curDay;
    bool _inited;

    public bool RewardIsReady => rewardIsReady;

    /// <summary>The index of the next chest in the list of GetDropIds.</summary>
    public int CurDropIndex => _curDropID;

    static int Today => PlayerProfile.Instance.StatisticsModel.PlayDay;

    public void Init()
    {
        // The first chest of each round is ready at once.
        if (_curDropID == 0) rewardIsReady = true;
        if (_curDay == 0) _curDay = Today;
        UpdateReadiness();
        Dispose();
        this.On<TimeTickEvent>(_ => UpdateReadiness());
    }

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);

    /// <summary>The drops of the chests, given one a day in this order.</summary>
    public IReadOnlyList<int> GetDropIds(IngameActivityType ingameActivityType) => DropConfigStorage.Instance.GetDropIds(IngameActivityToEventType(ingameActivityType));

    public GlobalEnums.EventType IngameActivityToEventType(IngameActivityType ingameActivityType) => ingameActivityType switch
    {
        IngameActivityType.Madagascar => GlobalEnums.EventType.daily_madagascar,
        IngameActivityType.Atlantis => GlobalEnums.EventType.daily_atlantis,
        _ => GlobalEnums.EventType.daily,
    };

    public void CalculateNextDropIndex(int dropsCount)
    {
        rewardIsReady = false;
        _curDropID++;
        if (dropsCount > 0) _curDropID %= dropsCount;
    }

    /// <summary>Makes the next chest come on a later day than today.</summary>
    public void ForceCurDayUpdate() => _curDay = Today;

    void UpdateReadiness()
    {
        _inited = true;
        if (rewardIsReady || _curDay >= Today) return;
        rewardIsReady = true;
        _curDay = Today;
    }
}
