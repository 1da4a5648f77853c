namespace Qel.Vo.Events;

public sealed class DailyShopUpdatedEvent : EventBase;
