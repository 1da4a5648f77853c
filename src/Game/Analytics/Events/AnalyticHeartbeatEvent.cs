namespace Qel.Vo;

/// <summary>Another minute was played.</summary>
public sealed class AnalyticHeartbeatEvent() : AnalyticEventBase("heartbeat");
