namespace Qel.Vo.Minigame;

public abstract class WheelOfFortuneBaseEvent(string eventId, string? name = null, object? value = null) : AnalyticMinigameBaseEvent(MiniGames.Api.MinigameIdentificators.WheelOfFortune, eventId, name, value);
