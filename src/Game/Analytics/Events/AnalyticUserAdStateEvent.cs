namespace Qel.Vo;

/// <summary>Sent when ads are turned on or off for a player.</summary>
public sealed class AnalyticUserAdStateEvent(bool isEnable) : AnalyticEventBase("user_ads_enable", AnalyticModule.Adjust)
{
    public override Dictionary<string, object> GetParams() => base.GetParams().With("is_enable", isEnable);
}
