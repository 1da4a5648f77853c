namespace Qel.Vo.Events;

public sealed class DailyTradeActorsCountUpdateEvent : EventBase;
