namespace Qel.Events;

public sealed class AdWathedEvent : EventBase;
