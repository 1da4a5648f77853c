using MiniGames.Api;
using Qel.Vo.Minigame;

namespace Minigames.Games.lucky_dice.Scripts;

public sealed class LuckyDiceAnalyticsHub() : MinigameAnalyticsHub(MinigameIdentificators.LuckyDice)
{
    public override void OnDiamondsClickEvent() => new AnalyticLuckyDiceDiamondsClickEvent().Invoke();

    public void OnRoll(int cost) => new AnalyticLuckyDiceRollEvent(cost).Invoke();

    public void OnGiveUp() => new AnalyticLuckyDiceGiveUpEvent().Invoke();

    /// <summary>Reports a reset. The count includes the reset that is being used.</summary>
    public void OnReset(int countRemain) => new AnalyticLuckyDiceResetEvent(countRemain).Invoke();
}
