namespace Qel.Events;

public sealed class FirebaseConfigsUpdateEvent : EventBase;
