namespace Qel.Services.Push;

/// <summary>Schedules notifications when the player leaves the game. None comes at night, and no two come at the same time.</summary>
public sealed class PushNotificationManager : Component
{
    readonly NotificationProvider _notificationProvider = new();

    // The only notification until the player's profile is loaded.
    NotificationBase[] _notificationsDb = [new InactiveTimeNotification(300, "[notification_before_start_title]", "[notification_before_start]")];

    /// <summary>Called when the player's profile is loaded.</summary>
    public void SetInitialized() => _notificationsDb =
    [
        new InactiveTimeNotification(2 * TimeController.Day),
        new InactiveTimeOnboardingNotification(900),
        new InactiveTimeOnboardingNotification(TimeController.Day),
        new DailyEventNotification(),
        new EnergyRestoreNotification(),
        new BirdsEndSleepNotification(),
        new MinigameNotification(),
        new IngameActivityTradeNotification(2 * TimeController.Hour),
    ];

    /// <summary>The notifications that would be scheduled now.</summary>
    internal List<PushInfo> Plan()
    {
        var pushes = new List<PushInfo>();
        foreach (var notification in _notificationsDb) notification.SetPush(pushes);
        DelaySleepInterval(pushes, Clock.Real.GetLocalNow().DateTime, Setting("notification_sleep_hours_to", 30600), Setting("notification_sleep_hours_from", 86100));
        MergeNotifications(pushes, Setting("notification_merge_interval_sec", 60));
        SetNotificationsInterval(pushes, Setting("notification_interval_sec", 10));
        foreach (var notification in _notificationsDb) notification.RecalculateTime(pushes);
        pushes.RemoveAll(push => push.Seconds <= 0);
        return pushes;
    }

    /// <summary>Moves notifications from the night to the next morning.</summary>
    internal static void DelaySleepInterval(List<PushInfo> pushes, DateTime start, int morning, int night)
    {
        foreach (var push in pushes)
        {
            var time = start.AddSeconds(push.Seconds);
            var second = time.TimeOfDay.TotalSeconds;
            if (second >= morning && second < night) continue;
            var day = second > morning || time.Day != start.Day ? 1 : 0;
            push.Seconds = (int)Math.Abs((start.Date.AddDays(day).AddSeconds(morning) - start).TotalSeconds);
        }
    }

    /// <summary>When several of a group are close together, keeps the last one in the list.</summary>
    internal static void MergeNotifications(List<PushInfo> pushes, int interval)
    {
        for (var last = pushes.Count - 1; last >= 0; last--)
        {
            var kept = pushes[last];
            last -= pushes.RemoveAll(push => push != kept && kept.GroupId >= 0 && push.GroupId == kept.GroupId && Math.Abs(push.Seconds - kept.Seconds) < interval);
        }
    }

    internal static void SetNotificationsInterval(List<PushInfo> pushes, int interval)
    {
        var taken = new HashSet<int>();
        foreach (var push in pushes)
            while (!taken.Add(push.Seconds)) push.Seconds += Math.Max(1, interval);
    }

    protected override void OnCreated()
    {
        App.Paused += OnPaused;
        CheatsWindow.AddButton("Test Push Notification", () => ConfigureNotifications().Forget(), scene: ActiveScene.None);
        _notificationProvider.RemoveNotifications();
    }

    protected override void OnDestroyed() => App.Paused -= OnPaused;

    static int Setting(string key, int other) => GeneralConfigStorage.Instance.GetGeneralParam(key)?.IntValue ?? other;

    // Writes the schedule to a file, so that developers can check it without waiting.
    static void WriteDown(List<PushInfo> pushes)
    {
        var now = Clock.Real.GetLocalNow();
        File.WriteAllLines(Path.Combine(ApplicationWrapper.DataPath, "push_notifications.txt"),
            pushes.Select(push => string.Create(CultureInfo.InvariantCulture, $"Notification \"{push.Title}\" fires at {now.AddSeconds(push.Seconds):yyyy-MM-dd HH:mm:ss}")));
    }

    void OnPaused(bool isPaused)
    {
        if (isPaused) App.KeepOpen(ConfigureNotifications());
        else _notificationProvider.RemoveNotifications();
    }

    async Task ConfigureNotifications()
    {
        // Waits for the save that starts at the same moment, since it stores how long the birds sleep.
        await Wait.Frame;
        try
        {
            var pushes = Plan();
            foreach (var push in pushes) _notificationProvider.SendNotification(push);
            DevicePrefsSaveManager.Instance!.Save();
            if (ApplicationWrapper.CurEnvironment != ApplicationWrapper.Environmennt.Production) WriteDown(pushes);
        }
        catch (Exception e) { Log.Error(new RethrowException(e, $"Handled {e.Message} in pushes configuration")); }
    }
}
