namespace Qel.Events;

/// <summary>One subscription. It ends when the component that handles the event is destroyed.</summary>
public sealed class GameEventObserver<T> : IEventObserver where T : EventBase
{
    Action<T>? _handler;
    Component? _component;                                  // the owner, when it is one

    public GameEventObserver() { }

    public GameEventObserver(Action<T> handler) => Subscribe(handler);

    public Type ObserverType => typeof(T);
    public Delegate? Handler => _handler;

    public object? Owner
    {
        get;
        private set => (field, _component) = (value, value as Component);
    }

    public void Subscribe(Action<T> handler)
    {
        (_handler, Owner) = (handler, handler.Target as Component);
        EventLocator.AddObserver(this);
    }

    void IEventObserver.Subscribe(Action<IEvent> handler) => Subscribe(handler);

    public void Unsubscribe()
    {
        if (_handler == null) return;
        EventLocator.RemoveObserver(this);
        (_handler, Owner) = (null, null);
    }

    public void BelongTo(object owner) => Owner ??= owner;

    public bool Invoke(IEvent e)
    {
        if (_handler == null || _component is { } owner && !owner.IsAlive()) return false;
        _handler((T)e);
        return true;
    }

    public override string ToString() => $"Target: {_handler?.Target}, Handler Type: {_handler?.GetType()}";
}
