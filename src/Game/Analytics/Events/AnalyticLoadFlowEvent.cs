namespace Qel.Vo;

public sealed partial class AnalyticLoadFlowEvent : AnalyticEventBase;
