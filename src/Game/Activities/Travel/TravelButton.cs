using Qel.Vo.UI;

namespace Qel.Vo;

/// <summary>Opens the map once there is somewhere to go.</summary>
public sealed class TravelButton : Component
{
    internal SceneObject _root = null!, _notification = null!;

    static IngameActivityModel Trips => PlayerProfile.Instance.IngameActivityModel;
    static bool IsCooldown => Trips.CurrentIngameActivity == null && !TimeController.TimesUp(Trips.CooldownEndTimestamp);

    protected override void OnCreated()
    {
        Object.Find<ButtonWidget>()!.Click += () => UIManager.Instance.Show<TravelWindow>(new TravelWindowArguments(GameLevelManager.IsCamp() && IsCooldown));
        UpdateState();
        EventObserversDisposer.BindGameEventObserver<IngameActivityUpdateEvent>(this, _ => UpdateState());
        EventObserversDisposer.BindGameEventObserver<TimeTickEvent>(this, _ => UpdateState());
    }

    void UpdateState()
    {
        _root.Active = GameLevelManager.IsCampOrInGameActivity() && Trips.IngameActivitiesUnlocked;
        _notification.Active = GameLevelManager.IsCamp() && Trips.CurrentIngameActivity is { } trip && !Trips.IsActivityVisited(trip.ActivityType);
    }
}
