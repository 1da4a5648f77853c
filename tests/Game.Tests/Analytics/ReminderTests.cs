using Config.Tests;
using Game.Tests.Data;
using Qel.Services.Push;

namespace Game.Tests.Analytics;

public sealed class ReminderTests : PlayerTests
{
    const int Morning = 30600, Night = 86100;

    [Theory]
    [InlineData("23 12:00", "23 20:00", "23 20:00")]
    [InlineData("23 12:00", "24 02:00", "24 08:30")]
    [InlineData("23 12:00", "23 23:58", "24 08:30")]
    [InlineData("23 12:00", "23 23:55", "24 08:30")]
    [InlineData("23 01:00", "23 03:00", "23 08:30")]
    public void Nothing_comes_at_night(string now, string due, string expected)
    {
        var start = Time(now);
        List<PushInfo> pushes = [new("", "", (int)(Time(due) - start).TotalSeconds)];
        PushNotificationManager.DelaySleepInterval(pushes, start, Morning, Night);
        Assert.Equal(Time(expected), start.AddSeconds(pushes[0].Seconds));

        static DateTime Time(string text) => DateTime.ParseExact($"2026-12-{text}", "yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture);
    }

    // Columns: the planned reminders and those that come, each as group:seconds.
    [Theory]
    [InlineData("3:100 3:130", "3:130")]
    [InlineData("3:100 3:190", "3:100 3:190")]
    [InlineData("3:100 2:130 3:140", "2:130 3:140")]
    [InlineData("-1:100 -1:100", "-1:100 -1:110")]
    [InlineData("1:100 2:100 3:100", "1:100 2:110 3:120")]
    public void Close_ones_become_one_or_come_one_after_the_other(string planned, string expected)
    {
        List<PushInfo> pushes = [.. planned.Split(' ').Select(text => text.Split(':')).Select(parts => new PushInfo("", "", int.Parse(parts[1])) { GroupId = int.Parse(parts[0]) })];
        PushNotificationManager.MergeNotifications(pushes, 60);
        PushNotificationManager.SetNotificationsInterval(pushes, 10);
        Assert.Equal(expected, string.Join(' ', pushes.Select(push => $"{push.GroupId}:{push.Seconds}")));
    }

    [Fact]
    public void A_new_player_hears_of_the_next_thing_to_do_and_of_his_birds()
    {
        var manager = new PushNotificationManager();
        Assert.Equal(Texts("before_start"), Plan());
        manager.SetInitialized();
        GoTo(0);
        new SavePrepareEvent().Invoke();
        Player.CampModel.BirdSleepEndTime = 3600;
        Assert.Equal(Texts("1", "onboarding_1", "onboarding_1", "bird_end_sleep"), Plan());
        Player.TutorialModel.SetTutorCompleted(ContextTutors.OnboardingPlayLevelPresentation);
        Assert.Contains(Texts("onboarding_2").Single(), Plan());
        TutorialModel.SkipOnboarding(Player);
        Assert.DoesNotContain(Texts("onboarding_2").Single(), Plan());

        static IEnumerable<string> Texts(params string[] names) => names.Select(name => LocalizationManager.Instance.Translate($"[notification_{name}]"));
        IEnumerable<string> Plan() => manager.Plan().Select(push => push.Message);
    }

    [Fact]
    public void Birds_sleep_on_where_the_player_has_left_them()
    {
        var trips = Player.IngameActivityModel;
        var row = new IngameActivityConfig { activity_type = IngameActivityType.Madagascar };
        Tables.Fill(IngameActivityConfigStorage.Instance, row);
        Player.CampModel.OpenedTileGroups.Add(row.condition_zone_id);
        Assert.True(trips.TryAddActivity(row));
        foreach (var place in new[] { 0, IngameActivityHelper.ToLevelId(row.activity_type) })
        {
            GoTo(Player.LevelsModel.CurUserActiveSpotId = place);
            new SavePrepareEvent().Invoke();
        }
        (trips.BirdSleepEndTime, Player.CampModel.BirdSleepEndTime) = (3600, 7200);
        var manager = new PushNotificationManager();
        manager.SetInitialized();

        Assert.Equal("trip", Announced());
        Game.Now += TimeSpan.FromMinutes(90);
        Assert.Equal("camp", Announced());
        Game.Now += TimeSpan.FromMinutes(90);
        Assert.Equal("", Announced());

        // The player has not seen the next trip yet.
        trips.BirdSleepEndTime = int.MaxValue / 2;
        trips.IngameActivityComplete(trips.CurrentIngameActivity!, withDone: true);
        Assert.Equal("", Announced());
        Assert.True(trips.TryStartNextIngameActivity());
        Assert.Equal("", Announced());

        string Announced()
        {
            var texts = manager.Plan().ConvertAll(push => push.Message);
            return texts.Contains(LocalizationManager.Instance.Translate("[notification_event_birds_awake]")) ? "trip"
                : texts.Contains(LocalizationManager.Instance.Translate("[notification_bird_end_sleep]")) ? "camp" : "";
        }
    }
}
