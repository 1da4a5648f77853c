namespace Qel.Vo.Minigame;

public sealed class AnalyticLuckyDiceResetEvent(int remainShuffles) : AnalyticLuckyDiceBaseEvent("reset", "remain", remainShuffles - 1);
