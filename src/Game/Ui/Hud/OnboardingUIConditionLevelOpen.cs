namespace Qel.Vo;

public sealed class OnboardingUIConditionLevelOpen(int condition) : OnboardingUIConditionBase
{
    readonly int _condition = condition;

    public override bool IsPerformed() =>
        GameLevelManager.IsInGameActivity() || PlayerProfile.Instance.TutorialModel.IsOnboardingSkipped || PlayerProfile.Instance.LevelsModel.CurrentLevel >= _condition;
}
