namespace Qel.Vo.UI;

/// <summary>Asks before a level begins again, since that costs its energy.</summary>
[Window("Ui/ApproveResetWindow", WindowType.Popup, 0)]
public sealed partial class ApproveResetWindow : Window
{
    [Inject] internal SaveListenerBase _saveListener = null!;
    [Inject] internal CameraBehaviour _cameraBehaviour = null!;
    int _energyCost;
    bool _isExiting;

    protected override void OnCreated()
    {
        _resetButton.Click += OnResetButtonClick;
        _energyCost = LevelSettingsStorage.Instance.GetEnergyCost(GameLevelManager.CurLevelID);
        _energyLabel.Content = $"{_energyCost}";
    }

    protected internal override Standstill Stops => Standstill.Time;

    void OnResetButtonClick()
    {
        if (_isExiting) return;
        (_isExiting, _saveListener.IsDisabled) = (true, true);
        TimeController.ResumeTime();
        if (!PlayerProfile.Instance.BonusModel.HaveActiveBonus(BonusType.infinite_energy) && !EnergyManager.Instance!.ChangeEnergy(-_energyCost, auto: false))
        {
            (_isExiting, _saveListener.IsDisabled) = (false, false);
            return;
        }
        SceneManager.LoadScene(new LoadingGameSceneBehaviour(GameLevelManager.CurLevelID, ExitLevelState.Clear)).Forget();
        _cameraBehaviour.Object.Find<CameraAnimationBehaviour>()?.StartZoomOut();
    }
}
