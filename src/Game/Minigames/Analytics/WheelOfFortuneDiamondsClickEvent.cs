namespace Qel.Vo.Minigame;

public sealed class WheelOfFortuneDiamondsClickEvent() : WheelOfFortuneBaseEvent("crystals_click");
