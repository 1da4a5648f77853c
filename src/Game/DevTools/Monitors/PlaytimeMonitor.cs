namespace Qel.Vo;

public sealed class PlaytimeMonitor : StatMonitorBase
{
    protected override string Value => $"Playtime: {AnalyticSessionManager.PlaytimeSeconds / 60}m";
}
