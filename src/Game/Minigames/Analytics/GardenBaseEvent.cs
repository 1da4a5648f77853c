namespace Qel.Vo.Minigame;

public abstract class GardenBaseEvent(string eventId, string? name = null, object? value = null) : AnalyticMinigameBaseEvent(MiniGames.Api.MinigameIdentificators.Garden, eventId, name, value);
