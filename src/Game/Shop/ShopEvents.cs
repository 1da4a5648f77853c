namespace Qel.Vo.Events;

public sealed class NeedMoreCurrencyEvent(ResourceType resourceType) : EventBase
{
    public ResourceType ResourceType { get; } = resourceType;
}

public sealed class OnShopItemUnlocked : EventBase;

/// <summary>Raised when one row of the bought goods has been handed over.</summary>
public sealed class PurchaseDropEvent(DropConfig item) : EventBase
{
    public DropConfig Item { get; } = item;
}
