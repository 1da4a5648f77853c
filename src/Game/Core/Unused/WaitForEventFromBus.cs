namespace Qel.Vo.Events;

/// <summary>Lets a routine wait for the next event of this class that passes the condition.</summary>
public sealed class WaitForEventFromBus<T> where T : EventBase
{
    readonly Func<T, bool>? _predicat;
    GameEventObserver<T>? _observer;

    public WaitForEventFromBus(Func<T, bool>? predicat = null) => (_predicat, _observer) = (predicat, new(OnEvent));

    public static implicit operator Wait(WaitForEventFromBus<T> wait) => Wait.Until(() => wait._observer == null);

    void OnEvent(T e)
    {
        if (_predicat?.Invoke(e) == false) return;
        _observer!.Unsubscribe();
        _observer = null;
    }
}
