namespace Qel.Vo.Events;

/// <summary>One row of what was bought has been handed over.</summary>
public sealed class PurchaseDropEvent(DropConfig item) : EventBase
{
    public DropConfig Item { get; } = item;
}
