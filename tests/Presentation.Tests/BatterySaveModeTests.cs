namespace Presentation.Tests;

public sealed class BatterySaveModeTests : IDisposable
{
    readonly BatterySaveModeManager _manager = new();
    readonly GameRun _run = new();
    readonly HeadlessHost _game;

    public BatterySaveModeTests()
    {
        // The local service turns battery saving off by default, as for computers.
        IRemoteConfiguration.Service = null;
        PlayerProfile.Initialize(null);
        _game = _run.Start(() => _manager);
        Settings.IsBatterySaveMode = false;
        _manager.Init();
    }

    static SettingsModel Settings => PlayerProfile.Instance.SettingsModel;

    public void Dispose()
    {
        _manager.Object.Destroy();
        _run.Dispose();
        Screen.FrameRate = BatterySaveModeManager.TargetFPSHigh;
    }

    [Fact]
    public void Only_time_in_a_place_is_measured_and_a_fast_machine_is_left_alone()
    {
        _game.Run(100);
        Assert.True(_manager.IsFpsCheckEnabled);
        new OnLevelLoaded(0).Invoke();
        _game.Run(29);
        Assert.True(_manager.IsFpsCheckEnabled);
        Settings.TurnBatterySaveMode = true;
        _game.Run(2);
        Assert.False(_manager.IsFpsCheckEnabled);
        Assert.False(Settings.TurnBatterySaveMode);
        Assert.InRange(FpsCountHelper.GetMedianFps, 59, 60);
    }

    [Theory]
    [InlineData(30, true)]
    [InlineData(31, false)]
    public void A_slow_machine_is_asked_at_the_next_start(int framesASecond, bool isAsked)
    {
        _manager.CheckAverageFps(framesASecond);
        Assert.Equal((false, isAsked), (Settings.IsBatterySaveMode, Settings.TurnBatterySaveMode));
        _manager.Init();
        Assert.Equal((isAsked, isAsked, false), (Settings.IsBatterySaveMode, Settings.ShowBatterySaveModePopup, Settings.TurnBatterySaveMode));
        Assert.Equal(isAsked ? 30 : 300, Screen.FrameRate);
        Assert.Equal(!isAsked, _manager.IsFpsCheckEnabled);
    }

    [Theory]
    [InlineData(new[] { 41, 10, 30, 20 }, 25)]
    [InlineData(new[] { 10, 20, 31, 41 }, 25)]
    [InlineData(new[] { 10, 50, 20 }, 20)]
    [InlineData(new int[0], 0)]
    public void The_middle_of_the_samples_counts(int[] samples, int median)
    {
        FpsCountHelper.Conclude([.. samples]);
        Assert.Equal(median, FpsCountHelper.GetMedianFps);
    }
}
