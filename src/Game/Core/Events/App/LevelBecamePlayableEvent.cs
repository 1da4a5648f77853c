namespace Qel.Vo.Events;

public sealed class LevelBecamePlayableEvent(bool isClearStart) : EventBase
{
    public bool IsClearStart { get; } = isClearStart;
}
