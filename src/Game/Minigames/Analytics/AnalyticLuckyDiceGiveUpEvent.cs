namespace Qel.Vo.Minigame;

public sealed class AnalyticLuckyDiceGiveUpEvent() : AnalyticLuckyDiceBaseEvent("give_up");
