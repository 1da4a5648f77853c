namespace Qel.Vo;

public sealed class AnalyticAppOpenEvent() : AnalyticEventBase("app_open")
{
    public override Dictionary<string, object> GetParams() => base.GetParams().With("open_count", PlayerProfile.Instance.StatisticsModel.AppOpenCount);
}
