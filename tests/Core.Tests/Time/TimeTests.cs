namespace Core.Tests.Time;

public sealed class TimeTests : IDisposable
{
    readonly HeadlessHost _game = new(() => new SceneObject());
    readonly List<int> _ticks = [];

    public TimeTests()
    {
        TimeController.Init();
        this.On<TimeTickEvent>(e => _ticks.Add(e.SecondsPast));
    }

    public void Dispose()
    {
        (TimeController.IsGameplayPaused, TimeController.TimeZoneOffset) = (false, 0);
        EventObserversDisposer.ClearEventObservers(this);
        _game.Dispose();
    }

    [Fact]
    public void A_tick_comes_each_second_and_says_whether_gameplay_runs()
    {
        _game.Run(3.5f);
        Assert.Equal([1, 1, 1], _ticks);

        TimeController.IsGameplayPaused = true;
        _game.Run(1);
        TimeController.IsGameplayPaused = false;
        TimeController.PauseTime();
        _game.Run(1);
        Assert.Equal([1, 1, 1, 0, 1], _ticks);
    }

    [Fact]
    public void Time_that_passed_elsewhere_brings_no_ticks()
    {
        _game.Run(.5f);
        _game.Now += TimeSpan.FromHours(5);
        _game.Run(.75f);
        Assert.Equal([1], _ticks);
    }

    [Fact]
    public void Pausing_stops_the_clock_and_says_so()
    {
        var said = new List<string>();
        this.On<TimePausedEvent>(_ => said.Add("paused"));
        this.On<TimeResumedEvent>(_ => said.Add("resumed"));
        TimeController.PauseTime();
        Assert.True(TimeController.IsPausedTime);
        var before = Clock.Seconds;
        _game.Run(1);
        Assert.Equal(before, Clock.Seconds);
        TimeController.ResumeTime();
        Assert.False(TimeController.IsPausedTime);
        Assert.Equal(["paused", "resumed"], said);
    }

    [Fact]
    public void A_day_begins_at_midnight_of_the_players_own_zone()
    {
        _game.Now = new(2026, 3, 1, 23, 59, 59, TimeSpan.Zero);
        var today = TimeController.TodayTimestamp;
        Assert.Equal(new DateTime(2026, 3, 1), TimeController.TimestampToDateTime(today));
        Assert.Equal(today, TimeController.ToTimestamp(new(2026, 3, 1)));
        Assert.True(TimeController.TimesUp(TimeController.Timestamp));
        Assert.False(TimeController.TimesUp(TimeController.Timestamp + 1));

        _game.Run(1.1f);
        Assert.Equal(today + TimeController.Day, TimeController.TodayTimestamp);
        TimeController.TimeZoneOffset = 7200;
        Assert.Equal(TimeController.Timestamp - 7200, TimeController.LocalTimestamp);
    }

    [Theory]
    [InlineData(3725, TimeController.TimeFormat.Minutes, "62:05")]
    [InlineData(3725, TimeController.TimeFormat.HoursMinutes, "01:02:05")]
    [InlineData(59, TimeController.TimeFormat.HoursMinutes, "00:59")]
    [InlineData(90061, TimeController.TimeFormat.Hours, "25:01:01")]
    [InlineData(-5, TimeController.TimeFormat.Minutes, "00:00")]
    [InlineData(5, TimeController.TimeFormat.DependsOnTimeClamped, "--:--:--")]
    public void Durations_are_written_in_digits(float seconds, TimeController.TimeFormat format, string text) =>
        Assert.Equal(text, TimeController.SecondsToString(seconds, format));

    // No texts are loaded, so the keys of the units are shown.
    [Theory]
    [InlineData(90061, TimeController.TimeFormat.DependsOnTime, "dhms")]
    [InlineData(90061, TimeController.TimeFormat.DependsOnTimeClamped, "dh")]
    [InlineData(86400, TimeController.TimeFormat.DependsOnTimeClamped, "dh")]
    [InlineData(61, TimeController.TimeFormat.DependsOnTimeClamped, "ms")]
    [InlineData(90061, TimeController.TimeFormat.Minutes, "ms")]
    [InlineData(59, TimeController.TimeFormat.HoursMinutes, "ms")]
    [InlineData(-5, TimeController.TimeFormat.DependsOnTime, "s")]
    public void Durations_are_written_in_the_units_that_matter(float seconds, TimeController.TimeFormat format, string units) =>
        Assert.Equal(Keys(units), TimeController.SecondsToHMSString(seconds, format));

    [Theory]
    [InlineData(3600, "h")]
    [InlineData(90001, "dhs")]
    public void Components_that_are_zero_are_left_out(float seconds, string units) => Assert.Equal(Keys(units), TimeController.SecondsToComponentsString(seconds));

    static string Keys(string units) => string.Concat(units.Select(unit => $"[time_{unit}]"));
}
