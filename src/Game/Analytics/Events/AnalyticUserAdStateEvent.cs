namespace Qel.Vo;

/// <summary>Whether a player sees films or has their rewards without.</summary>
public sealed class AnalyticUserAdStateEvent(bool isEnable) : AnalyticEventBase("user_ads_enable", AnalyticModule.Adjust)
{
    public override Dictionary<string, object> GetParams() => base.GetParams().With("is_enable", isEnable);
}
