using MiniGames.Api;
using Qel.Vo.Minigame;

namespace RareraZeVevodozi;

public sealed class GardenAnalyticsHub() : MinigameAnalyticsHub(MinigameIdentificators.Garden)
{
    public override void OnDiamondsClickEvent() => new GardenDiamondsClickEvent().Invoke();

    /// <summary>Reports a thrown silver die. The cost of a free one is 0.</summary>
    public void OnSilverDiceEvent(int cost) => new AnalyticsGardenSilverDiceEvent(cost).Invoke();

    public void OnGoldenDiceEvent() => new AnalyticsGardenGoldenDiceEvent().Invoke();

    /// <summary>Reports an opened chest. Chests count from 0.</summary>
    public void OnExtraRewardClaim(int number) => new AnalyticsGardenExtraRewardClaimEvent(number).Invoke();

    public void OnBonusClaim(string bonusType) => new AnalyticsGardenBonusEvent(bonusType).Invoke();
}
