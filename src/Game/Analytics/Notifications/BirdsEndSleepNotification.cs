using Qel.Services.Push;

namespace Qel.Vo;

/// <summary>Tells that all birds are awake, on a trip or in the camp.</summary>
public sealed class BirdsEndSleepNotification : NotificationBase
{
    public override void SetPush(List<PushInfo> pushes)
    {
        var (trips, home) = (PlayerProfile.Instance.IngameActivityModel, PlayerProfile.Instance.CampModel);
        var (trip, camp) = (trips.CurrentIngameActivity is { } running ? SecondsLeft(trips.BirdSleepEndTime, running) : 0, SecondsLeft(home.BirdSleepEndTime, home));
        if (trip > 0) pushes.Add(new("[notification_title_event_birds_awake]", "[notification_event_birds_awake]", trip) { GroupId = 3 });
        else if (camp > 0) pushes.Add(new("[notification_title_bird_end_sleep]", "[notification_bird_end_sleep]", camp) { GroupId = 3 });
    }

    // Subtracts the time since the player left the place, since birds sleep on meanwhile.
    static int SecondsLeft(int atExit, IExitTimeModel place) => atExit - (TimeController.Timestamp - place.ExitTime);
}
