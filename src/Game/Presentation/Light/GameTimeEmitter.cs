namespace Qel.Vo;

/// <summary>Passes the time of day to all registered observers.</summary>
public sealed class GameTimeEmitter : Component
{
    readonly List<GameTimeObserver> observers = [];

    public void Register(GameTimeObserver? observer)
    {
        if (observer != null && !observers.Contains(observer)) observers.Add(observer);
    }

    public void Emit(GameTime time)
    {
        observers.RemoveAll(observer => !observer.IsAlive());
        foreach (var observer in observers) observer.OnNext(time);
    }
}
