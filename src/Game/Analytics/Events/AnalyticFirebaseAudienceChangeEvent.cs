namespace Qel.Vo;

public sealed class AnalyticFirebaseAudienceChangeEvent(string? oldAudience, string? newAudience) : AnalyticEventBase("audiences_config_changed")
{
    public string? OldAudience { get; } = oldAudience;
    public string? NewAudience { get; } = newAudience;
}
