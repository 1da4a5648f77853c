namespace Qel.Vo.Minigame;

public sealed class AnalyticMinigameNoMoneyEvent(string gameId, int shortage) : AnalyticMinigameBaseEvent(gameId, "no_money")
{
    /// <summary>The price that could not be paid.</summary>
    public int Shortage { get; } = shortage;
}
