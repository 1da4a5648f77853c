namespace Qel.Vo.Minigame;

public sealed class AnalyticsGardenGoldenDiceEvent() : GardenBaseEvent("golden_dice");
