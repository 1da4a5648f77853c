namespace Qel.Vo.UI;

/// <summary>Shows a video that saves a hatchery some time. One at a time.</summary>
public sealed class IncubatorAdButton : Component
{
    const float PauseSeconds = 1;

    bool _isClicked;

    public void ShowRewardedVideo(Action onComplete)
    {
        if (_isClicked) return;
        if (AdController.IsAdForFree) onComplete();
        else if (NetworkManager.Instance?.TryShowNetworkError(NetworkErrorPopupType.InternetConnectionError) != true) Run(Show(onComplete));
    }

    protected override void OnDisabled() => _isClicked = false;

    IEnumerator<Wait> Show(Action onComplete)
    {
        _isClicked = true;
        AdController.ShowRewardedVideo(() =>
        {
            onComplete();
            PlayerProfile.Instance.AdModel.WatchAd(AdViewType.Incubator);
            new AdWathedEvent().Invoke();
        }, $"{GlobalEnums.ADsSource.ads_incubator}");
        yield return Wait.RealSeconds(PauseSeconds);
        _isClicked = false;
    }
}
