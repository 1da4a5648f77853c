namespace Qel.Vo;

/// <summary>While all birds sleep there are levels to play.</summary>
public sealed class OnboardingTutorialAllBirdsSleepAfterLevels : OnboardingTutorial
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Opened<GameSceneUI>(), Together(Light(TutorialTarget.PlayButton), Say(20))];

    public override void OnLearned()
    {
        FillEnergy(ContextTutors.OnboardingBuildCoinStorage);
        base.OnLearned();
    }
}
