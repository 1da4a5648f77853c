namespace Qel.Events;

public static class EventObserversDisposer
{
    public static void BindEventObserver(object target, IEventObserver observer) { }

    public static void BindGameEventObserver<T>(object target, Action<T> action) where T : EventBase { }

    public static void ClearEventObservers(object target) { }
}
