namespace Qel.Vo;

/// <summary>Sets the frame rate. Also measures whether the machine reaches a high one; if not, the next start switches to battery saving and tells the player.</summary>
public sealed class BatterySaveModeManager : Component, IFrame
{
    public const int TargetFPSHigh = 300, TargetFPSLow = 30;
    const float MeasureTime = 30;

    double _measurePeriodEnd;
    bool _isFpsCheckEnabled, _isFpsCheckAllowed;

    public static BatterySaveModeManager? Instance { get => field.IsAlive() ? field : null; private set; }

    /// <summary>Whether the frame rate is measured. Setting it to true starts a new measurement.</summary>
    public bool IsFpsCheckEnabled
    {
        get => _isFpsCheckEnabled;
        set
        {
            _isFpsCheckEnabled = value;
            if (value) _measurePeriodEnd = Clock.RealSeconds + MeasureTime;
        }
    }

    // Read on each access, since another player may have signed in.
    static SettingsModel SettingsModel => PlayerProfile.Instance.SettingsModel;

    /// <summary>Call again when another profile is loaded.</summary>
    public void Init()
    {
        CheckTurnBatterySaveMode();
        Screen.FrameRate = SettingsModel.IsBatterySaveMode ? TargetFPSLow : TargetFPSHigh;
        IsFpsCheckEnabled = !SettingsModel.IsBatterySaveMode;
        EventObserversDisposer.ClearEventObservers(this);
        this.On<OnLevelLoaded>(_ => _isFpsCheckAllowed = true);
        this.On<SceneContextEvent>(e => _isFpsCheckAllowed &= e.CurContextState != SceneContextEvent.ContextState.Deactivate);
    }

    /// <summary>Applies the result of the last run's measurement, and lets the player be told.</summary>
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

    // Time outside of a place, such as loading, does not count.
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
