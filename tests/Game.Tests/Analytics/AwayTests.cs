using Qel.Services.Push;

namespace Game.Tests.Analytics;

public sealed class AwayTests : INotifications, IDisposable
{
    readonly Dictionary<int, string> _waiting = [];
    readonly PlayedGame _played;

    public AwayTests()
    {
        INotifications.Service = this;
        _played = new(() =>
        {
            ManagersLocator.Add<DevicePrefsSaveManager>();
            return Layers([new PushNotificationManager { Object = { Survives = true } }, new FieldHost()]);
        });
    }

    public void Dispose()
    {
        _played.Dispose();
        ManagersLocator.Remove<DevicePrefsSaveManager>(null);
        INotifications.Service = null;
    }

    int INotifications.Schedule(string title, string text, TimeSpan later)
    {
        _waiting.Add(_waiting.Count, text);
        return _waiting.Count - 1;
    }

    void INotifications.Cancel(int id) => _waiting.Remove(id);

    void INotifications.RemoveShown() { }

    [Fact]
    public void Reminders_wait_while_the_game_is_put_away_and_tell_how_it_was_left()
    {
        Scene.First<PushNotificationManager>()!.SetInitialized();
        // The birds have woken up since the last save.
        PlayerProfile.Instance.CampModel.BirdSleepEndTime = 3600;
        _played.Host.Pause(true);
        Assert.NotEmpty(_waiting);
        Assert.DoesNotContain(LocalizationManager.Instance.Translate("[notification_bird_end_sleep]"), _waiting.Values);
        _played.Host.Pause(false);
        Assert.Empty(_waiting);
        Assert.Empty(_played.Errors);
    }
}
