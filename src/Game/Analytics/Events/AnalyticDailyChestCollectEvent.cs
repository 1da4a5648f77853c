/*
 * Reports "daily_camp_gift" with the current place and the play time there.
 */
namespace Qel.Vo;

public sealed class AnalyticDailyChestCollectEvent() : AnalyticEventBase("daily_camp_gift")
{
    public override Dictionary<string, object> GetParams() => base.GetParams().AddSpotParams();
}
