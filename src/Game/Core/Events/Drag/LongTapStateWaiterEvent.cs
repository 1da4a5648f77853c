namespace Qel.Vo.Events;

public sealed class LongTapStateWaiterEvent(LongTapStateWaiterEvent.LongTapPhase phase, float maxProgressInSec, float currentProgressInSec) : EventBase
{
    public enum LongTapPhase { Start, Tick, Stop }

    public LongTapPhase Phase { get; } = phase;
    public float MaxProgressInSec { get; } = maxProgressInSec;
    public float CurrentProgressInSec { get; } = currentProgressInSec;
}
