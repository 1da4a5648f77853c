namespace Qel.Vo.Minigame;

public sealed class AnalyticsGardenBonusEvent(string bonusType) : GardenBaseEvent("bonus_collected", "bonus_type", bonusType);
