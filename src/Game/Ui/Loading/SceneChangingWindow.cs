namespace Qel.Vo;

/// <summary>The screen that is shown while the game starts. New players choose here how to sign in.</summary>
[Window("Ui/SceneChangingWindow", WindowType.Window, 0)]
public sealed partial class SceneChangingWindow : Window
{
    public SupportButton SupportButton => _supportButton;

    /// <summary>Completes when the player has signed in.</summary>
    public async Task LoginProcess()
    {
        if (FirebaseConfigs.IsSkipSplashScreenUser)
        {
            for (var pause = 1f; !await PreloaderButtonsState.LoginGuest(); pause *= 2) await Wait.RealSeconds(pause);
            return;
        }
        _curButtonsState.Activate();
        _progressContent.Active = false;
        await _curButtonsState.StartLoading();
        _curButtonsState.Deactivate();
        _progressContent.Active = true;
    }

    protected override void OnCreated()
    {
        _versionLabel.Content = ApplicationWrapper.GetFullVersionString();
        _curButtonsState.Deactivate();
    }

    protected override void OnEnabled()
    {
        this.On<SceneProgressEvent>(OnProgress);
        this.On<UsetIdSetEvent>(_ => TrySetId());
    }

    protected override void OnDisabled() => EventObserversDisposer.ClearEventObservers(this);

    void OnProgress(SceneProgressEvent e)
    {
        _progressSlider.FillTo(e.Progress, .3f).Unscaled();
        _stageLabel.Content = string.IsNullOrEmpty(e.StageLabel) ? "" : Localization.Translate(e.StageLabel);
        TrySetId();
    }

    void TrySetId()
    {
        if (RemoteSaveManager.Instance is { UserId: not "" } saves) _idLabel.Content = $"{Localization.Translate("[id]")} {saves.ShortUserId}";
    }
}
