namespace Qel.Events;

public sealed class GameEventObserver<T> : IEventObserver where T : EventBase
{
    public GameEventObserver() { }

    public GameEventObserver(Action<T> handler) => Subscribe(handler);

    public int ObserverType { get; set; }

    public void Subscribe(Action<T> handler) { }

    void IEventObserver.Subscribe(Action<IEvent> handler) => Subscribe(handler);

    public void Unsubscribe() { }

    public bool Invoke(IEvent e) => true;
}
