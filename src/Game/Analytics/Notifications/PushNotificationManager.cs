namespace Qel.Services.Push;

/// <summary>Whoever puts the game away hears later what goes on in it. Nothing comes at night, and no two things at once.</summary>
public sealed class PushNotificationManager : Component
{
    readonly NotificationProvider _notificationProvider = new();

    // Until the player is known.
    NotificationBase[] _notificationsDb = [new InactiveTimeNotification(300, "[notification_before_start_title]", "[notification_before_start]")];

    /// <summary>The player is known.</summary>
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

    /// <summary>What would come if the game were put away now.</summary>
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

    /// <summary>What is due at night waits for the morning.</summary>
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

    /// <summary>Of close ones in a group the last one comes.</summary>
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

    // For the game's makers, who do not want to wait for them.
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
        // The save that begins now asks the birds how long they will sleep.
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
