namespace Qel.Vo.UI;

/// <summary>Wakes a bird for whoever watches a video.</summary>
public sealed class WakeUpAdsButton : Component
{
    readonly ButtonWidget _button = Button([Icon(Art.icon_video, 34), Label("[win_birdhouse_video]")]).Size(176, 66);

    public WakeUpAdsButton() => Build(_button);

    public void Setup(Action onWatched) => _button.Click += () => AdController.ShowRewardedVideo(() =>
    {
        PlayerProfile.Instance.AdModel.WatchAd(AdViewType.BirdhouseReward);
        onWatched();
    }, $"{GlobalEnums.ADsSource.ads_birdhouse}");

    public void UpdateVisual() => Object.Active = PlayerProfile.Instance.AdModel.CanShowAd(AdViewType.BirdhouseReward);
}
