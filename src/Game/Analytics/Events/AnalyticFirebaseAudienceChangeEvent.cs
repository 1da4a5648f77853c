/*
 * Reports a change from one audience to another; a null audience leaves out its parameter.
 */
namespace Qel.Vo;

public sealed class AnalyticFirebaseAudienceChangeEvent(string? oldAudience, string? newAudience) : AnalyticEventBase("audiences_config_changed")
{
    public override Dictionary<string, object> GetParams() => base.GetParams().With("old_audience", oldAudience).With("new_audience", newAudience);
}
