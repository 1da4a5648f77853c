namespace Qel.Vo;

public sealed class OnboardingUIConditionTutorial(ContextTutors condition) : OnboardingUIConditionBase
{
    readonly ContextTutors _condition = condition;

    public override bool IsPerformed() => OnboardingController.IsLearned(_condition);
}
