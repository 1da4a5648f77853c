namespace Qel.Vo.Events;

public sealed class OnUnlockedChestEvent(int slotIndex) : EventBase
{
    public int SlotIndex { get; } = slotIndex;
}
