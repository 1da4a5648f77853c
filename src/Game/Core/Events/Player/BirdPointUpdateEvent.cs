namespace Qel.Vo.Events.Game;

public sealed class BirdPointUpdateEvent(int oldValue, int value) : EventBase
{
    public int OldValue { get; } = oldValue;
    public int Value { get; } = value;
}
