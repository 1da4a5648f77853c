namespace Qel.Vo.Minigame;

public sealed class AnalyticMinigameNoMoneyEvent(string gameId, int shortage) : AnalyticMinigameBaseEvent(gameId, "no_money")
{
    /// <summary>The price that the player could not pay.</summary>
    public int Shortage { get; } = shortage;
}
