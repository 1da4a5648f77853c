namespace Qel.Vo.UI;

/// <summary>A reward for whoever watches a video.</summary>
public abstract class AdButtonBase : Component
{
    const int PauseMilliseconds = 1000;

    internal Button? _showAdButton;
    internal AdViewType _adType;
    protected DropConfig _dropConfig = null!;
    protected bool _adIsShown, _isClicked, _isActivated;

    [Inject] internal SaveListenerBase _saveListener = null!;

    /// <summary>A video was watched, and its reward given.</summary>
    public event Action? OnAdFinished;

    public AdViewType AdType => _adType;

    public void Activate() => _isActivated = true;

    public virtual void ShowRewardedVideo() => Offer().Forget();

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
        _adIsShown = false;
        (_showAdButton ??= Object.Find<Button>()!).Click += ShowRewardedVideo;
        _dropConfig = DropConfigStorage.Instance.GetDrop((int)FirebaseConfigs.GetConfig(AdViewTypeHelper.GetRewardParam(_adType)).LongValue);
        UpdateVisual();
        EventObserversDisposer.BindGameEventObserver<TimeTickEvent>(this, _ => UpdateVisual());
    }

    protected override void OnDestroyed() => EventObserversDisposer.ClearEventObservers(this);

    async Task Offer()
    {
        if (_isClicked) return;
        new AnalyticAdRewardedClickEvent($"{AdController.GetLocationType(_adType)}", $"{_dropConfig.ResourceDrop}", AdController.IsAdForFree).Invoke();
        if (AdController.IsAdForFree)
        {
            AddReward();
            return;
        }
        if (NetworkManager.Instance?.TryShowNetworkError(NetworkErrorPopupType.InternetConnectionError) == true || !AdController.IsPlacementReady) return;
        _isClicked = true;
        AdController.ShowRewardedVideo(OnAdCompleted, $"{AdController.GetLocationType(_adType)}");
        await Wait.RealSeconds(PauseMilliseconds / 1000f);
        _isClicked = false;
    }

    void OnAdCompleted()
    {
        AddReward();
        OnAdFinished?.Invoke();
    }

    void AddReward()
    {
        _adIsShown = true;
        TakeReward();
        PlayerProfile.Instance.AdModel.WatchAd(_adType);
        UpdateVisual();
        SendEvents();
        _saveListener.StartSaveProcess(false).Forget();
        new AdWathedEvent().Invoke();
        AdController.TryChangeCacheVideoState();
    }
}
