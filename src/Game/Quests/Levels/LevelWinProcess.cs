namespace Qel.Vo;

/// <summary>Runs the end of a level, from the last goal to the win screen.</summary>
public sealed class LevelWinProcess
{
    const float FirstSeconds = .5f, LookSeconds = 1.5f, ZoomShare = .25f;

    [Inject] internal CameraBehaviour _cameraBehaviour = null!;
    [Inject] internal IPlaygroundLayersContainer _layersContainer = null!;
    [Inject] internal SaveListenerBase _saveListener = null!;

    // The first level skips the pause for looking at the field.
    static bool IsFirstLevel => GameLevelManager.CurLevelID == 1;

    public IEnumerator<Wait> StartWinProcess(bool withDelay)
    {
        Collect();
        // Saves now, so that the end of the level is repeated when the player leaves during it.
        _saveListener.StartSaveProcess(true).Forget();
        if (withDelay) yield return Wait.RealSeconds(FirstSeconds);
        if (!IsFirstLevel) yield return Wait.RealSeconds(LookSeconds);
        // Waits until rewards are taken, since closing all windows would lose them.
        yield return Wait.Until(() => !IsOpen<QuestCompleteWindow>() && !IsOpen<LevelUpScreen>());
        UIManager.Instance.HideAll();
        if (UIManager.Instance.IsWindowShown<MainInfoPanelWindow>()) UIManager.Instance.GetWindow<MainInfoPanelWindow>().MakeRoom();
        var camera = _cameraBehaviour.Object.Find<CameraAnimationBehaviour>() ?? CameraAnimationBehaviour.Instance!;
        camera.StartZoomOut();
        yield return Wait.RealSeconds(CameraAnimationBehaviour.ZoomSeconds * ZoomShare);
        UIManager.Instance.Show<WinScreenWindow>();
    }

    static bool IsOpen<T>() where T : Window => UIManager.Instance.IsWindowActiveOrBuffered<T>(checkPending: true);

    void Collect()
    {
        try { LevelAutoCollector.Collect(_layersContainer); }
        catch (Exception e) { Log.Error(e); }
    }
}
