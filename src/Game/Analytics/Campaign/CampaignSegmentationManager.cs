using static Qel.Vo.CampaignSegmentationManager.OfferShowStatus;

namespace Qel.Vo;

/// <summary>Players whom a campaign has brought see offers according to it, until they have played for a while.</summary>
public static class CampaignSegmentationManager
{
    public enum OfferShowStatus { FullyShow, OnlyFirstShow, NotShowing }

    /// <summary>What players are in unless a campaign says otherwise.</summary>
    public const string Usual = "campaign_iappush";

    const string CompletedEvent = "playtime240";

    static readonly CampaignSegmentationSettings _complete = new("Complete", FullyShow) { IsButtonsAvailable = true, IsTimersAvailable = true };

    // The first one that fits holds.
    static readonly CampaignSegmentationSettings[] _segmentationSettings =
    [
        new("campaign_ret", NotShowing),
        new("campaign_iap", OnlyFirstShow) { IsButtonsAvailable = true, IsForceAdFreeEnable = true },
        new(Usual, FullyShow) { IsButtonsAvailable = true, IsTimersAvailable = true, IsForceAdFreeEnable = true },
    ];

    // What the makers want to see.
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
