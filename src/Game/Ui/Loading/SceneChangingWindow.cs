namespace Qel.Vo;

/// <summary>What is seen while the game starts. A new player says here how to play.</summary>
[Window("Ui/SceneChangingWindow", WindowType.Window, 0)]
public sealed partial class SceneChangingWindow : Window
{
    public SupportButton SupportButton => _supportButton;

    /// <summary>Ends when the player has said who he is.</summary>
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
        EventObserversDisposer.BindGameEventObserver<SceneProgressEvent>(this, OnProgress);
        EventObserversDisposer.BindGameEventObserver<UsetIdSetEvent>(this, _ => TrySetId());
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
