namespace Qel.Vo.Events;

public sealed class DailyTradeTaskUpdateEvent : EventBase;
