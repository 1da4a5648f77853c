namespace Qel.Vo.UI;

/// <summary>A button that gives a reward for watching an ad.</summary>
public abstract class AdButtonBase : Component
{
    internal Button? _showAdButton;
    internal AdViewType _adType;
    protected DropConfig _dropConfig = null!;

    [Inject] internal SaveListenerBase _saveListener = null!;

    /// <summary>Raised when an ad was watched and its reward given.</summary>
    public event Action? OnAdFinished;

    public AdViewType AdType => _adType;

    public virtual void ShowRewardedVideo()
    {
        var placement = $"{AdController.GetLocationType(_adType)}";
        new AnalyticAdRewardedClickEvent(placement, AdViewTypeHelper.GetRewardName(AdViewTypeHelper.GetRewardParam(_adType)), AdController.IsAdForFree).Invoke();
        AdController.Earn(AddReward, OnAdCompleted, placement);
    }

    protected virtual void UpdateVisual() { }

    protected virtual void TakeReward()
    {
        PlayerProfile.Instance.ResourcesModel.AddResource(new(_dropConfig.ResourceDrop, _dropConfig.Value));
        if (AnimationBuilder.Instance is not { } flights) return;
        var from = Object.WorldPosition;
        flights.NewAnimationSequence().Append(flights.AnimateResource(new(_dropConfig.ResourceDrop, new(from.X, from.Y)) { Amount = _dropConfig.Value }));
    }

    protected virtual void SendEvents() => new AnalyticEarnVirtualCurrency(_dropConfig.ResourceDrop, AdController.GetEarnSource(_adType), _dropConfig.Value, "").Invoke();

    protected override void OnStarted()
    {
        (_showAdButton ??= Object.Find<Button>()!).Click += ShowRewardedVideo;
        _dropConfig = AdViewTypeHelper.GetReward(AdViewTypeHelper.GetRewardParam(_adType));
        UpdateVisual();
        this.On<TimeTickEvent>(_ => UpdateVisual());
    }

    void OnAdCompleted()
    {
        AddReward();
        OnAdFinished?.Invoke();
    }

    void AddReward()
    {
        TakeReward();
        PlayerProfile.Instance.AdModel.WatchAd(_adType);
        UpdateVisual();
        SendEvents();
        _saveListener.StartSaveProcess(false).Forget();
        new AdWathedEvent().Invoke();
        AdController.TryChangeCacheVideoState();
    }
}
