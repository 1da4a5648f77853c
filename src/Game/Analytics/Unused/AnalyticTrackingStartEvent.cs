namespace Qel.Vo.Events;

public sealed class AnalyticTrackingStartEvent : EventBase;
