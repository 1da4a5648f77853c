namespace Qel.Vo.Minigame;

public sealed class AnalyticCardKingResetEvent(int remainShuffles) : AnalyticCardKingBaseEvent("reset", "remain", remainShuffles);
