namespace Qel.Vo.Events;

public sealed class IngameActivityTradeItemsChangeEvent : EventBase;
