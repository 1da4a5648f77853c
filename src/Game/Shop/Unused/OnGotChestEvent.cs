namespace Qel.Vo.Events;

public sealed class OnGotChestEvent(int slotIndex) : EventBase
{
    public int SlotIndex { get; } = slotIndex;
}
