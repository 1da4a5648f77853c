using KAdsKitSdk;

namespace Qel.Vo;

/// <summary>An event from the ads kit. It also goes to Adjust unless it is meant for Firebase only; the tables can override that.</summary>
public class AnalyticKAdsEventBase(KAdsEvent kAdsEvent) : AnalyticEventBase(kAdsEvent.Name, TargetOf(kAdsEvent))
{
    public override Dictionary<string, object> GetParams()
    {
        var told = base.GetParams();
        foreach (var (key, value) in kAdsEvent.Parameters) told.Add(key, value);
        return told;
    }

    static AnalyticModule TargetOf(KAdsEvent e) =>
        e.Destination == EventAnalyticDestination.Firebase && !AnalyticConfigStorage.Instance.GetAdjustPartnerParamForEvent(e.Name) ? AnalyticModule.Firebase : AnalyticModule.Adjust;
}
