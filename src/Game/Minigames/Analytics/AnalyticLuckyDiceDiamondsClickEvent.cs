namespace Qel.Vo.Minigame;

public sealed class AnalyticLuckyDiceDiamondsClickEvent() : AnalyticLuckyDiceBaseEvent("crystals_click");
