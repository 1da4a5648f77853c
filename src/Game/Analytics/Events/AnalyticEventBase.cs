namespace Qel.Vo;

public abstract class AnalyticEventBase : EventBase;
