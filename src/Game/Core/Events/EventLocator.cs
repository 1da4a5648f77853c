namespace Qel.Events;

public static class EventLocator
{
    public static void Invoke(IEvent e) { }

    public static void AddObserver(IEventObserver observer) { }

    public static void RemoveObserver(IEventObserver observer) { }
}
