namespace Qel.Vo.Events;

public sealed class OnShopItemUnlocked : EventBase;
