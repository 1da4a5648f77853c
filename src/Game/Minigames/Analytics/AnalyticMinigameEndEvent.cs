namespace Qel.Vo.Minigame;

public sealed class AnalyticMinigameEndEvent(string gameId) : AnalyticMinigameBaseEvent(gameId, "end");
