using Qel.Services.Push;

namespace Qel.Vo;

/// <summary>All birds are awake, on a trip or at home.</summary>
public sealed class BirdsEndSleepNotification : NotificationBase
{
    public override void SetPush(List<PushInfo> pushes)
    {
        var (trip, camp) = (PlayerProfile.Instance.IngameActivityModel.BirdSleepEndTime, PlayerProfile.Instance.CampModel.BirdSleepEndTime);
        if (trip > 0) pushes.Add(new("[notification_title_event_birds_awake]", "[notification_event_birds_awake]", trip) { GroupId = 3 });
        else if (camp > 0) pushes.Add(new("[notification_title_bird_end_sleep]", "[notification_bird_end_sleep]", camp) { GroupId = 3 });
    }
}
