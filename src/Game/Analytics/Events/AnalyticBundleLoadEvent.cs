namespace Qel.Vo;

public sealed class AnalyticBundleLoadEvent(string bundleName, string loadStatus = "started") : AnalyticEventBase("assets_load")
{
    public string BundleName { get; } = bundleName;
    public string LoadStatus { get; } = loadStatus;

    public override Dictionary<string, object> GetParams() => base.GetParams().With("status", LoadStatus).With("bundle_id", BundleName);
}
