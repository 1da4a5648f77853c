namespace Qel.Vo.UI;

/// <summary>A button that wakes a bird for an ad.</summary>
public sealed class WakeUpAdsButton : Component
{
    const string Placement = nameof(GlobalEnums.ADsSource.ads_birdhouse), RewardType = "bird_release";

    readonly ButtonWidget _button = FilmButton("[win_birdhouse_video]").Size(176, 66);
    Action? _releaseBird;

    public WakeUpAdsButton() => Build(_button);

    public void Setup(Action releaseBird)
    {
        _releaseBird = releaseBird;
        _button.Click += ShowRewardedVideo;
    }

    public void UpdateVisual()
    {
        Object.Active = AdController.IsOffered(AdViewType.BirdhouseReward);
        if (Object.Active) new AnalyticsRewardPlacementPromptEvent(Placement, "FreeBird", AdController.IsPlacementReady, AdController.IsAdForFree).Invoke();
    }

    void ShowRewardedVideo()
    {
        new AnalyticAdRewardedClickEvent(Placement, RewardType, AdController.IsAdForFree).Invoke();
        AdController.Earn(AddReward, OnAdCompleted, Placement);
    }

    void OnAdCompleted()
    {
        AddReward();
        new AdWathedEvent().Invoke();
    }

    void AddReward()
    {
        PlayerProfile.Instance.AdModel.WatchAd(AdViewType.BirdhouseReward);
        _releaseBird?.Invoke();
        UpdateVisual();
        AdController.TryChangeCacheVideoState();
    }
}
