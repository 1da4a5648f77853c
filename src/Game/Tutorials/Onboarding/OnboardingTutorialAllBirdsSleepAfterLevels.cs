namespace Qel.Vo;

/// <summary>When all birds sleep after the first levels, suggests playing more.</summary>
public sealed class OnboardingTutorialAllBirdsSleepAfterLevels : OnboardingTutorial
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Opened<GameSceneUI>(), Counted("all_birds_sleep"), Together(Light(TutorialTarget.PlayButton), Say(43)), Counted("after_dialog")];

    public override void OnLearned()
    {
        FillEnergy(ContextTutors.OnboardingBuildCoinStorage);
        base.OnLearned();
    }
}
