namespace Qel.Events;

/// <summary>Sends each event to the observers of exactly its class, in the order of their subscription, before Invoke returns.</summary>
public static class EventLocator
{
    static readonly Dictionary<Type, ObserverList> _observers = [];

    public static void Invoke(IEvent e)
    {
        if (_observers.TryGetValue(e.GetType(), out var list)) list.Invoke(e);
    }

    public static void AddObserver(IEventObserver observer)
    {
        if (!_observers.TryGetValue(observer.ObserverType, out var list)) _observers[observer.ObserverType] = list = new();
        list.Add(observer);
    }

    public static void RemoveObserver(IEventObserver observer)
    {
        if (_observers.TryGetValue(observer.ObserverType, out var list)) list.Remove(observer);
    }
}
