namespace Qel.Events;

public sealed class MaxBirdpowerRaisedEvent(int maxBirdPower, int oldValue) : EventBase
{
    public int MaxBirdPower { get; } = maxBirdPower;
    public int OldValue { get; } = oldValue;
}
