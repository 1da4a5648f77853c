namespace Qel.Vo.Minigame;

public abstract class AnalyticLuckyDiceBaseEvent(string eventId, string? name = null, object? value = null) : AnalyticMinigameBaseEvent(MiniGames.Api.MinigameIdentificators.LuckyDice, eventId, name, value);
