namespace Qel.Vo;

/// <summary>Sent after each minute of play.</summary>
public sealed class AnalyticHeartbeatEvent() : AnalyticEventBase("heartbeat");
