namespace Qel.Events;

public interface IEventObserver
{
    int ObserverType { get; }

    void Subscribe(Action<IEvent> handler);

    void Unsubscribe();

    /// <summary>False asks the bus to forget this observer.</summary>
    bool Invoke(IEvent e);
}
