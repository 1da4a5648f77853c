namespace Qel.Vo.Events;

public sealed class OnDailyRewardGainEvent : EventBase;
