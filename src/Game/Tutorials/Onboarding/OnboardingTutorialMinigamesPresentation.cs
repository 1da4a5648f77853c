namespace Qel.Vo;

/// <summary>The fair has come to town.</summary>
public sealed class OnboardingTutorialMinigamesPresentation : OnboardingTutorial
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        ShowButton(IconUIType.mini_game),
        Opened<GameSceneUI>(),
        Together(Light(Scene.First<MinigameButton>), Say(37)),
    ];
}
