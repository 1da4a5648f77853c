namespace Qel.Vo.Configs;

/// <summary>Settings of analytic events. Unknown events get defaults, as do all events before the first load.</summary>
public sealed class AnalyticConfigStorage : ConfigStorageBase<AnalyticConfigStorage, AnalyticEventConfig>
{
    public override string DefaultConfigFileName => "analytic_events_config";
    public string ConfigFileName => DefaultConfigFileName;

    public string GetAdjustTokenForEvent(string eventName) => Find(eventName)?.AdjustToken ?? "";

    public bool GetAdjustPartnerParamForEvent(string eventName) => Find(eventName)?.IsPartner ?? false;

    public bool GetIgnoreDestinationParamForEvent(string eventName) => Find(eventName)?.IsDestinationIgnore ?? true;

    AnalyticEventConfig? Find(string eventName) => Array.Find(Data, row => row.event_name == eventName);
}
