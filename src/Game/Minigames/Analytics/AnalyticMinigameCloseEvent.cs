namespace Qel.Vo.Minigame;

public sealed class AnalyticMinigameCloseEvent(string gameId) : AnalyticMinigameBaseEvent(gameId, "close");
