using Qel.Services.Push;

namespace Qel.Vo;

/// <summary>All birds are awake, on a trip or at home.</summary>
public sealed class BirdsEndSleepNotification : NotificationBase
{
    public override void SetPush(List<PushInfo> pushes)
    {
        var (trips, home) = (PlayerProfile.Instance.IngameActivityModel, PlayerProfile.Instance.CampModel);
        var (trip, camp) = (trips.CurrentIngameActivity is { } running ? SecondsLeft(trips.BirdSleepEndTime, running) : 0, SecondsLeft(home.BirdSleepEndTime, home));
        if (trip > 0) pushes.Add(new("[notification_title_event_birds_awake]", "[notification_event_birds_awake]", trip) { GroupId = 3 });
        else if (camp > 0) pushes.Add(new("[notification_title_bird_end_sleep]", "[notification_bird_end_sleep]", camp) { GroupId = 3 });
    }

    // The birds of a place sleep on while the player is elsewhere.
    static int SecondsLeft(int atExit, IExitTimeModel place) => atExit - (TimeController.Timestamp - place.ExitTime);
}
