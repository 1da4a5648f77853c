namespace Qel.Vo;

public sealed class OnboardingUIConditionTutorial(ContextTutors condition) : OnboardingUIConditionBase
{
    readonly ContextTutors _condition = condition;

    public override bool IsPerformed() => PlayerProfile.Instance.TutorialModel.IsContextTutorDone(_condition);
}
