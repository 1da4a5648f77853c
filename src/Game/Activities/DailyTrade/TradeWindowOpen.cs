namespace Qel.Vo;

/// <summary>
/// The trader's truck on its swimming ring, shown once trading is available. A bubble over it shows the order; after the reward is collected the shop is
/// shut until the next day.
/// </summary>
public sealed partial class TradeWindowOpen : Component, ITouched
{
    const float Sway = .05f, SwaySeconds = 1.7f;

    [Inject] internal DailyTradeActorManager _dailyTradeActorManager = null!;
    [Inject] internal ArrowCompassController _compassController = null!;

    static TradeQuest TradeQuest => DailyTradeActorManager.TradeQuest;
    static bool IsOpen => TradeQuest is { CurrentTask: not null, IsRewardTaken: false };

    public void StartTrade()
    {
        if (OnboardingController.IsTradeAvailable && IsOpen) UIManager.Instance.ShowOnce<DailyTradeWindow>();
    }

    public void OnPointerClick(Touch touch)
    {
        if (touch.BeganOnInterface) return;
        if (IsOpen) StartTrade();
        else _restoreTimer.Pulse();
    }

    protected override void OnStarted()
    {
        Object.Active = OnboardingController.IsTradeAvailable;
        if (!Object.Active) return;
        _truckSprite.MoveTo(new(0, Sway, 0), SwaySeconds).Ease(Ease.InOutSine).Swing();
        _giveButton.Click += OnGiveButtonClick;
        _openButton.Click += StartTrade;
        _claimButton.Click += StartTrade;
        UpdateTimerTitle();
        this.On<LocalizationUpdateEvent>(_ => UpdateTimerTitle());
        this.On<TimeTickEvent>(_ => UpdateState());
        this.On<DailyTradeActorsCountUpdateEvent>(_ => UpdateState());
        UpdateState();
    }

    void OnGiveButtonClick() => _dailyTradeActorManager.GiveItems(_truckSprite.Object.WorldPosition);

    void UpdateTimerTitle() => _restoreTimer.SetTitle("[trade_quest_bubble_title]");

    void UpdateState()
    {
        _truckSprite.Sprite = IsOpen ? _open : _shut;
        _compassController.KeptClear = IsOpen ? this : null;
        (_popup.Object.Active, _restoreTimer.Object.Active) = (IsOpen, !IsOpen);
        if (IsOpen) ShowWish(TradeQuest.CurrentTask!);
        else _restoreTimer.UpdateTimer(PlayerProfile.Instance.StatisticsModel.TimeToNextDay);
    }

    void ShowWish(DailyTradeItem wish)
    {
        var ready = _dailyTradeActorManager.ReadyToTradeActorCount;
        if (!wish.ItemType.Equals(_actorIcon.ActorType)) _actorIcon.SetActorAsync(wish.ItemType, true).Forget();
        _itemCounter.Content = $"{TradeQuest.GotCount}/{wish.Count}";
        _notificationCounter.SetValue(ready);
        (_giveButton.Object.Active, _claimButton.Object.Active) = (ready > 0, TradeQuest.IsRewardAvailable);
        (_checkIcon.Active, _itemCounter.Object.Active) = (TradeQuest.IsRewardAvailable, TradeQuest.IsNeedMore);
    }
}
