using MiniGames.Api;
using Qel.Vo.Minigame;

namespace Minigames.Games.card_king.Scripts;

public sealed class CardKingAnalyticsHub() : MinigameAnalyticsHub(MinigameIdentificators.CardKing)
{
    public override void OnDiamondsClickEvent() => new AnalyticCardKingDiamondsClickEvent().Invoke();

    /// <summary>Reports a turned card. The cost of a free turn is 0.</summary>
    public void OnCardClickEvent(int cost) => new AnalyticCardKingCardClickEvent(cost).Invoke();

    public void OnResetEvent(int countRemain) => new AnalyticCardKingResetEvent(countRemain).Invoke();
}
