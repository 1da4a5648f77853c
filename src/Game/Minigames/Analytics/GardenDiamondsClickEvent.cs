namespace Qel.Vo.Minigame;

public sealed class GardenDiamondsClickEvent() : GardenBaseEvent("crystals_click");
