namespace Qel.Vo;

public sealed class OfferWinLevelCondition() : OfferCondition("condition_win_level")
{
    protected override bool IsReached(int value) => PlayerProfile.Instance.LevelsModel.IsLevelCompleted(value);
}
