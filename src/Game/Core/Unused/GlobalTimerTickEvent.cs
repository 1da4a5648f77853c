public sealed class GlobalTimerTickEvent : EventBase;
