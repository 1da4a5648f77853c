namespace Qel.Vo;

public sealed class OfferConditionPlayerLevel() : OfferCondition("condition_player_level")
{
    protected override bool IsReached(int value) => PlayerProfile.Instance.ExperienceModel.CurLevel == value;
}
