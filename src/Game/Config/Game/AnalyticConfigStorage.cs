namespace Qel.Vo.Configs;

public sealed class AnalyticConfigStorage : ConfigStorageBase<AnalyticConfigStorage, AnalyticEventConfig>
{
    public override string DefaultConfigFileName => "analytic_events_config";
    public string ConfigFileName => DefaultConfigFileName;

    public string GetAdjustTokenForEvent(string eventName) => "";

    public bool GetAdjustPartnerParamForEvent(string eventName) => default;

    public bool GetIgnoreDestinationParamForEvent(string eventName) => true;
}
