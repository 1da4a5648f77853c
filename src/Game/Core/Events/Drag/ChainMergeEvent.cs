namespace Qel.Vo.Events.Game;

public sealed class ChainMergeEvent(int chainCount, Cell chainStartPosition) : EventBase
{
    public int ChainCount { get; } = chainCount;
    public Cell ChainStartPosition { get; } = chainStartPosition;
}
