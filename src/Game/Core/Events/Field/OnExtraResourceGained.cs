namespace Qel.Vo.Events;

public sealed class OnExtraResourceGained(ResourceType type, int amount, Cell position) : EventBase
{
    public ResourceType Type { get; } = type;
    public int Amount { get; } = amount;
    public Cell Position { get; } = position;
}
