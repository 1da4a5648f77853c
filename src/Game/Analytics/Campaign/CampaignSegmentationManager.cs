using static Qel.Vo.CampaignSegmentationManager.OfferShowStatus;

namespace Qel.Vo;

/// <summary>Decides which offers and ads a player sees, depending on the campaign that brought him. After some hours of play all players see the same.</summary>
public static class CampaignSegmentationManager
{
    public enum OfferShowStatus { FullyShow, OnlyFirstShow, NotShowing }

    /// <summary>The segment of players whom no campaign brought.</summary>
    public const string Usual = "campaign_iappush";

    const string CompletedEvent = "playtime240";

    static readonly CampaignSegmentationSettings _complete = new("Complete", FullyShow) { IsButtonsAvailable = true, IsTimersAvailable = true };

    // The first matching segment applies.
    static readonly CampaignSegmentationSettings[] _segmentationSettings =
    [
        new("campaign_ret", NotShowing),
        new("campaign_iap", OnlyFirstShow) { IsButtonsAvailable = true, IsForceAdFreeEnable = true },
        new(Usual, FullyShow) { IsButtonsAvailable = true, IsTimersAvailable = true, IsForceAdFreeEnable = true },
    ];

    // A segment chosen in the cheats window.
    static CampaignSegmentationSettings? _defaultOverride;

    public static CampaignSegmentationSettings NoCampaign => _segmentationSettings[0];

    public static void Initialize()
    {
        _defaultOverride = null;
        CheatsWindow.AddChoice("Change campaign segment", _segmentationSettings, settings => settings.CampaignName, settings =>
        {
            _defaultOverride = settings;
            SceneManager.LoadScene(new ReloadingGameWithReset()).Forget();
        }, ActiveScene.None);
    }

    public static CampaignSegmentationSettings GetUserSegmentationSettings() => _defaultOverride ??
        (IsRaised(CompletedEvent) ? _complete : Array.Find(_segmentationSettings, settings => IsRaised(settings.CampaignName)) ?? NoCampaign);

    static bool IsRaised(string eventName) => PlayerProfile.Instance?.AnalyticModel?.IsEventRaised(eventName) ?? false;
}
