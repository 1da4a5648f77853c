namespace Qel.Vo;

/// <summary>Tells on the library's button how many gifts wait there.</summary>
public sealed class DiscoveryButton : Component, ILateFrame
{
    internal NotificationCounter _notification = null!;
    bool _isChanged;

    // At the end of a frame in which many things came.
    void ILateFrame.OnLateFrame()
    {
        if (_isChanged) UpdateNotification();
    }

    protected override void OnCreated()
    {
        Object.Find<ButtonWidget>()!.Click += () => UIManager.Instance.Show<DiscoveryWindow>();
        EventObserversDisposer.BindGameEventObserver<ActorUnlockEvent>(this, _ => _isChanged = true);
    }

    protected override void OnEnabled() => UpdateNotification();

    void UpdateNotification()
    {
        _isChanged = false;
        _notification.SetValue(PlayerProfile.Instance.StatisticsModel.ActosDatabase.GetUnclaimedActors().Count);
    }
}
