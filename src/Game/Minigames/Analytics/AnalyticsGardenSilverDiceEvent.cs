namespace Qel.Vo.Minigame;

public sealed class AnalyticsGardenSilverDiceEvent(int cost) : GardenBaseEvent("silver_dice", "cost", cost == 0 ? "free" : cost);
