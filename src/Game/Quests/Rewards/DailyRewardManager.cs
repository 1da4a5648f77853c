namespace Qel.Vo.Rewards;

/// <summary>Whether today's chest waits, and what it will hold.</summary>
[Serializable]
public sealed class DailyRewardManager
{
    bool rewardIsReady;
    int _curDropID;
    int _curDay;
    bool _inited;

    public bool RewardIsReady => rewardIsReady;

    /// <summary>An index into the day's drop ids.</summary>
    public int CurDropIndex => _curDropID;

    public void Init() { }

    public IReadOnlyList<int> GetDropIds(IngameActivityType ingameActivityType) => [];

    public GlobalEnums.EventType IngameActivityToEventType(IngameActivityType ingameActivityType) => ingameActivityType switch
    {
        IngameActivityType.Madagascar => GlobalEnums.EventType.daily_madagascar,
        IngameActivityType.Atlantis => GlobalEnums.EventType.daily_atlantis,
        _ => GlobalEnums.EventType.daily,
    };

    public void CalculateNextDropIndex(int dropsCount) { }

    public void ForceCurDayUpdate() { }
}
