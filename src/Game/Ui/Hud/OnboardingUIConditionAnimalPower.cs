namespace Qel.Vo;

public sealed class OnboardingUIConditionAnimalPower(int condition) : OnboardingUIConditionBase
{
    readonly int _condition = condition;

    public override bool IsPerformed() => PlayerProfile.Instance.CampModel.BirdPointModel.BirdPoints >= _condition;
}
