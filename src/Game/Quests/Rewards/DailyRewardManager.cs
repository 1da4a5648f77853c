namespace Qel.Vo.Rewards;

/// <summary>Whether today's chest waits, and what it will hold.</summary>
[Serializable]
public sealed class DailyRewardManager : IDisposable
{
    bool rewardIsReady;
    int _curDropID;
    int _curDay;
    bool _inited;

    public bool RewardIsReady => rewardIsReady;

    /// <summary>An index into the day's drop ids.</summary>
    public int CurDropIndex => _curDropID;

    static int Today => PlayerProfile.Instance.StatisticsModel.PlayDay;

    public void Init()
    {
        // Every round of chests begins with one that needs no waiting.
        if (_curDropID == 0) rewardIsReady = true;
        if (_curDay == 0) _curDay = Today;
        UpdateReadiness();
        Dispose();
        EventObserversDisposer.BindGameEventObserver<TimeTickEvent>(this, _ => UpdateReadiness());
    }

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);

    /// <summary>They are paid in turn, one a day.</summary>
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

    /// <summary>The next chest comes on a later day than this one.</summary>
    public void ForceCurDayUpdate() => _curDay = Today;

    void UpdateReadiness()
    {
        _inited = true;
        if (rewardIsReady || _curDay >= Today) return;
        rewardIsReady = true;
        _curDay = Today;
    }
}
