namespace Qel.Vo.Minigame;

public sealed class AnalyticCardKingDiamondsClickEvent() : AnalyticCardKingBaseEvent("crystals_click");
