namespace Qel.Vo.Events;

public sealed class HealStartedEvent(int healAmount) : EventBase
{
    public int HealAmount { get; } = healAmount;
}
