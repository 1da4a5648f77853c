namespace Qel.Vo.Minigame;

public sealed class AnalyticMinigameOpenEvent(string gameId) : AnalyticMinigameBaseEvent(gameId, "open");
