namespace Qel.Vo.Minigame;

public sealed class AnalyticLuckyDiceRollEvent(int cost) : AnalyticLuckyDiceBaseEvent("roll", "cost", cost);
