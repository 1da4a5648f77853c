namespace Qel.Events;

public interface IEventObserver
{
    /// <summary>The one class of events that it observes.</summary>
    Type ObserverType { get; }

    /// <summary>What it calls; none while it is not subscribed.</summary>
    Delegate? Handler { get; }

    void Subscribe(Action<IEvent> handler);

    void Unsubscribe();

    object? Owner { get; }

    /// <summary>Names the owner, where the handler itself does not tell whose it is. The subscription ends with a component.</summary>
    void BelongTo(object owner);

    /// <summary>False asks the bus to forget this observer.</summary>
    bool Invoke(IEvent e);
}
