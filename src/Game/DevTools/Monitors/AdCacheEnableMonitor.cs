namespace Qel.Vo;

public sealed class AdCacheEnableMonitor : StatMonitorBase
{
    protected override string Value => $"Video: {(AdController.IsPlacementReady ? "ready" : "none")}";
}
