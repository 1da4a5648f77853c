namespace Qel.Vo.Minigame;

public sealed class AnalyticMinigameRewardEvent(string gameId, string resourceId, int diamondsPrice) : AnalyticMinigameBaseEvent(gameId, "reward", "resource", resourceId)
{
    public override Dictionary<string, object> GetParams() => new(base.GetParams()) { ["amount"] = diamondsPrice };
}
