namespace Qel.Vo;

public sealed class OfferConditionBirdpower() : OfferCondition(Param)
{
    public const string Param = "condition_animal_power";

    protected override bool IsReached(int value) => PlayerProfile.Instance.CampModel.BirdPointModel.MaxBirdPower >= value;
}
