namespace Qel.Vo;

/// <summary>Asks the player, and then leaves the level for the camp.</summary>
public sealed class ToCampButton : Component
{
    [Inject] internal CameraBehaviour _cameraBehaviour = null!;

    static LocalizationManager Texts => LocalizationManager.Instance;

    protected override void OnCreated()
    {
        Object.Find<Button>()!.Click += Ask;
        Object.Active = !GameLevelManager.IsCampOrInGameActivity() && OnboardingController.IsCampButtonAvailable;
        this.On<OnLevelCompleteEvent>(_ => Object.Active = false);
    }

    void Ask() => UIManager.Instance.Show<GeneralTwoButtonPopup>(new GeneralTwoButtonPopup.GeneralTwoButtonPopupArg(
        Texts.Translate("[exit_level_window_title]"), Texts.Translate("[exit_level_window_description]"), Texts.Translate("[label_ok]"), Leave));

    void Leave()
    {
        new AnalyticEventLevelFinished().Invoke();
        SceneManager.LoadScene(new LoadingGameSceneBehaviour(GameLevelManager.CampLevelID, ExitLevelState.Clear)).Forget();
        _cameraBehaviour.Object.Find<CameraAnimationBehaviour>()?.StartZoomOut();
    }
}
