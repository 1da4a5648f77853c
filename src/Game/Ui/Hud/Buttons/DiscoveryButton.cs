namespace Qel.Vo;

/// <summary>Shows the number of unopened gifts on the library's button.</summary>
public sealed class DiscoveryButton : Component, ILateFrame
{
    internal NotificationCounter _notification = null!;
    bool _isChanged;

    // Counts once at the end of a frame, since many things can be added in it.
    void ILateFrame.OnLateFrame()
    {
        if (_isChanged) UpdateNotification();
    }

    protected override void OnCreated()
    {
        Object.Find<ButtonWidget>()!.Click += () => UIManager.Instance.Show<DiscoveryWindow>();
        this.On<ActorUnlockEvent>(_ => _isChanged = true);
    }

    protected override void OnEnabled() => UpdateNotification();

    void UpdateNotification()
    {
        _isChanged = false;
        _notification.SetValue(PlayerProfile.Instance.StatisticsModel.ActosDatabase.GetUnclaimedActors().Count);
    }
}
