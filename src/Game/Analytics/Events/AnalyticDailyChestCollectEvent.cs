namespace Qel.Vo;

public sealed class AnalyticDailyChestCollectEvent() : AnalyticEventBase("daily_camp_gift");
