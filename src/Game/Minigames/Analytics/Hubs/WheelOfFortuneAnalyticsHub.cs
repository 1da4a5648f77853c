using MiniGames.Api;
using Qel.Vo.Minigame;

namespace WheelOfFortune;

public sealed class WheelOfFortuneAnalyticsHub() : MinigameAnalyticsHub(MinigameIdentificators.WheelOfFortune)
{
    public override void OnDiamondsClickEvent() => new WheelOfFortuneDiamondsClickEvent().Invoke();

    /// <summary>Reports a single spin. The cost of a free one is 0.</summary>
    public void OnSpinOnce(int cost) => new AnalyticsWheelOfFortuneSpinOnceEvent(cost).Invoke();

    public void OnSpinMulti(int cost) => new AnalyticsWheelOfFortuneSpinMultiEvent(cost).Invoke();

    /// <summary>Reports an opened chest. Chests count from 0.</summary>
    public void OnExtraRewardClaim(int number) => new AnalyticsWheelOfFortuneExtraRewardClaimEvent(number).Invoke();
}
