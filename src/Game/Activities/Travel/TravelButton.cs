using Qel.Vo.UI;

namespace Qel.Vo;

/// <summary>Opens the travel map once a trip has been discovered.</summary>
public sealed class TravelButton : Component
{
    internal SceneObject _root = null!, _notification = null!;

    static IngameActivityModel Trips => PlayerProfile.Instance.IngameActivityModel;
    static bool IsWaiting => GameLevelManager.IsCamp() && Trips.CurrentIngameActivity == null && !TimeController.TimesUp(Trips.CooldownEndTimestamp);

    internal static void OpenMap() => UIManager.Instance.Show<TravelWindow>(new TravelWindowArguments(IsWaiting));

    protected override void OnCreated()
    {
        Object.Find<ButtonWidget>()!.Click += OpenMap;
        UpdateState();
        this.On<IngameActivityUpdateEvent>(_ => UpdateState());
        this.On<TimeTickEvent>(_ => UpdateState());
    }

    void UpdateState()
    {
        _root.Active = GameLevelManager.IsCampOrInGameActivity() && Trips.IngameActivitiesUnlocked;
        // During the cooldown, shows the remaining time instead of the button's name.
        var word = Object.FindBelow<TranslatableText>()!;
        if (IsWaiting) word.Get<Text>().Content = TimeController.SecondsToHMSString(TimeController.TimestampLeft(Trips.CooldownEndTimestamp), TimeController.TimeFormat.DependsOnTimeClamped);
        else word.UpdateLabel();
        _notification.Active = GameLevelManager.IsCamp() && Trips.CurrentIngameActivity is { } trip && !Trips.IsActivityVisited(trip.ActivityType);
    }
}
