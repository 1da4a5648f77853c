namespace Qel.Vo.Minigame;

public sealed class AnalyticCardKingCardClickEvent(int diamondCost) : AnalyticCardKingBaseEvent("card_click", "cost", diamondCost);
