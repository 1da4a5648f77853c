namespace Qel.Vo;

/// <summary>Passes a tick each second to things that count time. Things on unusable land are skipped.</summary>
public sealed class ActorTimeTickObserver : IDisposable
{
    readonly List<TimeTickObservable> _observables = [];

    public ActorTimeTickObserver() => this.On<TimeTickEvent>(OnTick);

    public void AddObservable(ActorStatic target, Action<int> onTimeTick, bool tickOnAdd)
    {
        var observable = new TimeTickObservable(target, onTimeTick);
        _observables.Add(observable);
        if (tickOnAdd) observable.Tick(0);
    }

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);

    // A tick can add new observers, which are called in the same round.
    void OnTick(TimeTickEvent e)
    {
        for (var i = 0; i < _observables.Count; i++)
            if (!_observables[i].Tick(e.SecondsPast)) _observables.RemoveAt(i--);
    }

    sealed class TimeTickObservable(ActorStatic targetActor, Action<int> tickEvent)
    {
        /// <summary>False when the thing is gone and can be removed from the list.</summary>
        internal bool Tick(int seconds)
        {
            if (!targetActor.IsAlive()) return false;
            if (!targetActor.IsAvailableToAction()) return true;
            try { tickEvent(seconds); }
            catch (Exception e) { Log.Error(e); }
            return true;
        }
    }
}
