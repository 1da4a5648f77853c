namespace Qel.Vo;

public sealed class AnalyticEventFarmFull() : AnalyticEventBase("full_farm");
