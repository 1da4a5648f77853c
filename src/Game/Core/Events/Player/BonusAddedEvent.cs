namespace Qel.Vo.Events;

public sealed class BonusAddedEvent(BonusType bonusType) : EventBase
{
    public BonusType BonusType { get; } = bonusType;
}
