namespace Qel.Vo;

public sealed class OnboardingTutorialMinigamesPresentation : OnboardingTutorial
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        Counted("show_mini_games_icon"),
        ShowButton(IconUIType.mini_game),
        Opened<GameSceneUI>(),
        Together(Light(Scene.First<MinigameButton>), Say(37)),
        Do(() => PressIfMeant(Scene.First<MinigameButton>())),
    ];
}
