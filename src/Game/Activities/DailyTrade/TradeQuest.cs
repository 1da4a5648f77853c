namespace Qel.Vo.Data;

/// <summary>The order of the day, and how far it is filled.</summary>
[Serializable]
public sealed class TradeQuest : IDisposable
{
    public const int OnboardingTaskID = 1;
    public const int OnboardingRewardID = 30;

    public int GotCount;
    public int HelpedCount;
    public int CurrentCampDay;
    public int CurrentBonusStep;
    public DailyTradeItem? PrevTask;
    public DailyTradeItem? CurrentTask;
    public DailyTradeItem? CurrentReward;
    bool _isRewardTaken;

    public bool IsNeedMore => GotCount < NeedCountAll;
    public bool IsRewardAvailable => GotCount >= NeedCountAll;
    public bool IsRewardTaken => _isRewardTaken;
    public int NeedCountAll => CurrentTask?.Count ?? 0;
    public int NeedCountToEnd => NeedCountAll - GotCount;
    public bool IsFirstTrade => HelpedCount == 0;
    public int BonusStepCount => GeneralConfigStorage.Instance.GetGeneralParam("daily_trade_bonus_step_count");
    public bool IsBonusAborted => GeneralConfigStorage.Instance.GetGeneralParam("daily_trade_bonus_aborted_if_missing")?.BoolValue ?? false;

    public void Init() { }

    public void Dispose() { }

    public void TryUpdateDay() { }

    public void SetRewardTaken() => _isRewardTaken = true;

    public void IncreaseRewardStep() => CurrentBonusStep++;
}
