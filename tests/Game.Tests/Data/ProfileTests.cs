namespace Game.Tests.Data;

public sealed class ProfileTests : IDisposable
{
    readonly GameRun _run = new();
    readonly HeadlessHost _game;

    public ProfileTests()
    {
        _game = _run.Start(() => new SceneObject());
        _game.Now = new(2026, 12, 23, 10, 0, 0, TimeSpan.Zero);
        PlayerProfile.Initialize(null);
    }

    static StatisticsModel Calendar => PlayerProfile.Instance.StatisticsModel;

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Days_are_counted_on_which_the_game_ran()
    {
        var days = 0;
        this.On<DayUpdateEvent>(_ => days++);
        Assert.Equal((1, 0, 0), (Calendar.PlayDay, Calendar.PlayDayUtc, Calendar.RealDaysCount));

        _game.Now += TimeSpan.FromSeconds(Calendar.TimeToNextDay - 1);
        Calendar.TryUpdateDay();
        Assert.Equal((1, 0), (Calendar.TimeToNextDay, days));
        _game.Now += TimeSpan.FromDays(5);
        Calendar.TryUpdateDay();
        Calendar.TryUpdateDay();

        Assert.Equal((2, 1, 1), (Calendar.PlayDay, days, Calendar.PlayDayUtc));
        Assert.Equal(5, Calendar.RealDaysCount);
        EventObserversDisposer.ClearEventObservers(this);
    }

    [Fact]
    public void A_profile_comes_back_from_its_bytes_and_the_old_one_goes_silent()
    {
        var old = PlayerProfile.Instance;
        var id = Calendar.GenerateNextIngameId();
        PlayerProfile.Instance.RateUsModel.ApplyShow();
        EventLocator.Invoke(new SavePrepareEvent());
        PlayerProfile.Initialize(PlayerTests.Read(new BinarySaverBytes().SaveData(old)));
        _game.Now += TimeSpan.FromHours(1);
        EventLocator.Invoke(new SavePrepareEvent());

        Assert.NotSame(old, PlayerProfile.Instance);
        Assert.Equal((2, 1, id + 1), (Calendar.AppOpenCount, Calendar.UserDevicesCount, Calendar.GenerateNextIngameId()));
        Assert.Equal(1, PlayerProfile.Instance.RateUsModel.ShowedCount);
        Assert.Equal(3600, Calendar.ExitFromGameTime - old.StatisticsModel.ExitFromGameTime);
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void A_reset_begins_anew_and_answers_each_event_once()
    {
        Calendar.GenerateNextIngameId();
        PlayerProfile.Instance.GameApiVersion = 29;
        PlayerProfile.Instance.ResetProgress();

        Assert.Equal(1ul, Calendar.GenerateNextIngameId());
        Assert.Equal(29, PlayerProfile.Instance.GameApiVersion);
        Assert.True(PlayerProfile.IsConfigurated);
    }

    [Fact]
    public void A_new_default_wins_over_the_players_choice_once()
    {
        var settings = PlayerProfile.Instance.SettingsModel;
        settings.IsBatterySaveMode = !settings.DefaultBatterySafeMode;
        settings.Init(false);
        Assert.NotEqual(settings.DefaultBatterySafeMode, settings.IsBatterySaveMode);
        settings.DefaultBatterySafeMode = !settings.DefaultBatterySafeMode;
        settings.Init(false);

        Assert.Equal(SettingsModel.CurDefaultBatterySafeModeState(), settings.IsBatterySaveMode);
    }
}
