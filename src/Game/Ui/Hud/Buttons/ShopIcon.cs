namespace Qel.Vo;

/// <summary>Tells on the shop's button how many goods have come into reach.</summary>
public sealed class ShopIcon : Component
{
    internal NotificationCounter _notificationIcon = null!;

    protected override void OnCreated()
    {
        EventObserversDisposer.BindGameEventObserver<OnQuestProgressEvent>(this, _ => UpdateCount());
        EventObserversDisposer.BindGameEventObserver<OnShopItemUnlocked>(this, _ => UpdateCount());
    }

    // Also behind a window in which the player has grown.
    protected override void OnEnabled() => UpdateCount();

    void UpdateCount() => _notificationIcon.SetValue(ShopConfigsStorage.Instance.GetReadyToUnlockCount());
}
