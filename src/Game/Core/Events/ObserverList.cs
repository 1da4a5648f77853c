namespace Qel.Events;

/// <summary>The observers of one event class. Handlers may add and remove observers, and raise the same event again, while it is delivered.</summary>
sealed class ObserverList
{
    readonly List<IEventObserver> _observers = [];
    readonly List<ObserverWalk> _walks = [];                // reused by later events
    int _running;

    internal void Add(IEventObserver observer) => _observers.Add(observer);

    internal void Remove(IEventObserver observer)
    {
        var index = _observers.IndexOf(observer);
        if (index < 0) return;
        for (var i = 0; i < _running; i++) _walks[i].RememberEnded(index, observer);
        RemoveAt(index);
    }

    internal void Invoke(IEvent e)
    {
        if (_running == _walks.Count) _walks.Add(new());
        var walk = _walks[_running++];
        walk.Begin(_observers.Count);
        while (!TryGoOn(walk, e)) { }
        walk.End();
        _running--;
    }

    // Returns false after an exception, so that the caller continues with the next observer.
    bool TryGoOn(ObserverWalk walk, IEvent e)
    {
        try
        {
            while (walk.Next < _observers.Count)
            {
                var observer = _observers[walk.Next++];
                if (walk.IsRenewed(observer) || observer.Invoke(e)) continue;
                var index = _observers.IndexOf(observer);
                if (index >= 0) RemoveAt(index);
            }
            return true;
        }
        catch (Exception exception)
        {
            Log.Error(exception);
            return false;
        }
    }

    void RemoveAt(int index)
    {
        _observers.RemoveAt(index);
        for (var i = 0; i < _running; i++) _walks[i].CloseGap(index);
    }
}
