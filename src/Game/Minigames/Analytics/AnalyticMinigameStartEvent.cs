namespace Qel.Vo.Minigame;

public sealed class AnalyticMinigameStartEvent(string gameId) : AnalyticMinigameBaseEvent(gameId, "start");
