namespace Qel.Vo.Minigame;

public abstract class AnalyticCardKingBaseEvent(string eventId, string? name = null, object? value = null) : AnalyticMinigameBaseEvent(MiniGames.Api.MinigameIdentificators.CardKing, eventId, name, value);
