namespace Qel.Vo.Events;

public sealed class OnRemovedChestEvent(int slotIndex) : EventBase
{
    public int SlotIndex { get; } = slotIndex;
}
