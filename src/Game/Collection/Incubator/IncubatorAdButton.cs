namespace Qel.Vo.UI;

/// <summary>Shows a video ad that shortens the hatching time.</summary>
public sealed class IncubatorAdButton : Component
{
    public void ShowRewardedVideo(Action onComplete) => AdController.Earn(onComplete, () =>
    {
        onComplete();
        PlayerProfile.Instance.AdModel.WatchAd(AdViewType.Incubator);
        new AdWathedEvent().Invoke();
    }, nameof(GlobalEnums.ADsSource.ads_incubator));
}
