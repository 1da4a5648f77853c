namespace Qel.Vo.Events;

/// <summary>Raised when one row of the bought goods has been handed over.</summary>
public sealed class PurchaseDropEvent(DropConfig item) : EventBase
{
    public DropConfig Item { get; } = item;
}
