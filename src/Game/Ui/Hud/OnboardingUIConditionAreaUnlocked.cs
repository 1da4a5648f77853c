namespace Qel.Vo;

public sealed class OnboardingUIConditionAreaUnlocked(int condition) : OnboardingUIConditionBase
{
    readonly int _condition = condition;

    public override bool IsPerformed() => PlayerProfile.Instance.TutorialModel.IsOnboardingSkipped || PlayerProfile.Instance.CampModel.OpenedTileGroups.Contains(_condition);
}
