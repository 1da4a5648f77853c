namespace Qel.Vo.Minigame;

/// <summary>An action of the player in a minigame.</summary>
public class AnalyticMinigameBaseEvent(string gameId, string eventId, string? name = null, object? value = null) : AnalyticEventBase("minigames")
{
    public string GameId { get; } = gameId;
    public string EventId { get; } = eventId;

    public override Dictionary<string, object> GetParams()
    {
        Dictionary<string, object> all = new(base.GetParams()) { ["game_id"] = GameId, ["action"] = EventId };
        if (name != null) all[name] = value!;
        return all;
    }
}
