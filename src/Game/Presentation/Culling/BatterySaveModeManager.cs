namespace Qel.Vo;

/// <summary>Sets the frame rate, and measures whether this machine would do better with fewer frames: then the player is asked at the next start.</summary>
public sealed class BatterySaveModeManager : Component, IFrame
{
    public const int TargetFPSHigh = 300, TargetFPSLow = 30;

    internal float _measureTime = 30;
    double _measurePeriodEnd;
    bool _isFpsCheckEnabled, _isFpsCheckAllowed;

    public static BatterySaveModeManager? Instance { get => field.IsAlive() ? field : null; private set; }

    /// <summary>Switching it on begins to measure anew.</summary>
    public bool IsFpsCheckEnabled
    {
        get => _isFpsCheckEnabled;
        set
        {
            _isFpsCheckEnabled = value;
            if (value) _measurePeriodEnd = Clock.RealSeconds + _measureTime;
        }
    }

    // Another player may have signed in since.
    static SettingsModel SettingsModel => PlayerProfile.Instance.SettingsModel;

    /// <summary>Again whenever another profile takes over.</summary>
    public void Init()
    {
        CheckTurnBatterySaveMode();
        Screen.FrameRate = SettingsModel.IsBatterySaveMode ? TargetFPSLow : TargetFPSHigh;
        IsFpsCheckEnabled = !SettingsModel.IsBatterySaveMode;
        EventObserversDisposer.ClearEventObservers(this);
        EventObserversDisposer.BindGameEventObserver<OnLevelLoaded>(this, _ => _isFpsCheckAllowed = true);
        EventObserversDisposer.BindGameEventObserver<SceneContextEvent>(this, e => _isFpsCheckAllowed &= e.CurContextState != SceneContextEvent.ContextState.Deactivate);
    }

    /// <summary>What the last run has found out takes effect now, and the player is told.</summary>
    public void CheckTurnBatterySaveMode()
    {
        var settings = SettingsModel;
        if (!settings.TurnBatterySaveMode) return;
        settings.TurnBatterySaveMode = false;
        if (settings.IsBatterySaveMode == settings.DefaultBatterySafeMode) return;
        (settings.IsBatterySaveMode, settings.ShowBatterySaveModePopup) = (settings.DefaultBatterySafeMode, true);
    }

    public void CheckAverageFps(int averageFps)
    {
        var settings = SettingsModel;
        settings.TurnBatterySaveMode = averageFps <= TargetFPSLow;
        if (!settings.TurnBatterySaveMode) settings.ShowBatterySaveModePopup = false;
    }

    // Time outside of a place does not count.
    void IFrame.OnFrame()
    {
        if (!_isFpsCheckEnabled) return;
        if (!_isFpsCheckAllowed) _measurePeriodEnd += Clock.Delta;
        else if (Clock.RealSeconds <= _measurePeriodEnd) FpsCountHelper.CountFps();
        else
        {
            _isFpsCheckEnabled = false;
            CheckAverageFps(FpsCountHelper.GetMedianFps);
        }
    }

    protected override void OnCreated()
    {
        if (PersistentObjectRegistry.AddSingle(Object)) Instance = this;
    }
}
