namespace Qel.Vo;

public sealed class OfferWinCondition() : OfferCondition("condition_wins")
{
    protected override bool IsReached(int value) => PlayerProfile.Instance.LevelsModel.CompletesTotalCount >= value;
}
