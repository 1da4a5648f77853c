namespace Qel.Vo;

/// <summary>One tick a second for all things on cells that count time. Only those that the player could use are told.</summary>
public sealed class ActorTimeTickObserver : IDisposable
{
    readonly List<TimeTickObservable> _observables = [];

    public ActorTimeTickObserver() => EventObserversDisposer.BindGameEventObserver<TimeTickEvent>(this, OnTick);

    public void AddObservable(ActorStatic target, Action<int> onTimeTick, bool tickOnAdd)
    {
        var observable = new TimeTickObservable(target, onTimeTick);
        _observables.Add(observable);
        if (tickOnAdd) observable.Tick(0);
    }

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);

    // A tick can add others, which are told in the same round.
    void OnTick(TimeTickEvent e)
    {
        for (var i = 0; i < _observables.Count; i++)
            if (!_observables[i].Tick(e.SecondsPast)) _observables.RemoveAt(i--);
    }

    sealed class TimeTickObservable(ActorStatic targetActor, Action<int> tickEvent)
    {
        /// <summary>False when its thing is gone.</summary>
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
