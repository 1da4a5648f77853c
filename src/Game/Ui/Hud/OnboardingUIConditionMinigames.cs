namespace Qel.Vo;

public sealed class OnboardingUIConditionMinigames : OnboardingUIConditionBase
{
    public override bool IsPerformed() => OnboardingController.IsMinigamesAvailable;
}
