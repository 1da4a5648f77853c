namespace Qel.Vo.UI;

/// <summary>Asks before a level is restarted, since its progress is lost.</summary>
[Window("Ui/ApproveResetWindow", WindowType.Popup, 0)]
public sealed partial class ApproveResetWindow : Window
{
    [Inject] internal SaveListenerBase _saveListener = null!;
    [Inject] internal CameraBehaviour _cameraBehaviour = null!;
    bool _isExiting;

    public override void UpdateWindow() => _energyLabel.ShowPrice(ResourceType.Energy, EnergyManager.CostToBeginAnew);

    protected override void OnCreated() => _resetButton.Click += OnResetButtonClick;

    protected internal override Standstill Stops => Standstill.Time;

    void OnResetButtonClick()
    {
        if (_isExiting) return;
        (_isExiting, _saveListener.IsDisabled) = (true, true);
        TimeController.ResumeTime();
        if (EnergyManager.CostToBeginAnew is > 0 and var cost && !EnergyManager.Instance!.ChangeEnergy(-cost, auto: false))
        {
            (_isExiting, _saveListener.IsDisabled) = (false, false);
            return;
        }
        SceneManager.LoadScene(new LoadingGameSceneBehaviour(GameLevelManager.CurLevelID, ExitLevelState.Clear)).Forget();
        _cameraBehaviour.Object.Find<CameraAnimationBehaviour>()?.StartZoomOut();
    }
}
