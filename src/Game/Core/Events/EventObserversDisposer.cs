using System.Runtime.CompilerServices;

namespace Qel.Events;

/// <summary>Collects the subscriptions of an owner, so that one call ends them all. When the owner is a component, they end when it is destroyed.</summary>
public static class EventObserversDisposer
{
    // ConditionalWeakTable compares owners by reference, even when they override Equals.
    static readonly ConditionalWeakTable<object, List<IEventObserver>> _bindedObservers = [];

    public static void BindEventObserver(object target, IEventObserver observer)
    {
        var isFirst = !_bindedObservers.TryGetValue(target, out var observers);
        if (isFirst) _bindedObservers.Add(target, observers = []);
        observers!.Add(observer);
        observer.BelongTo(target);
        if (isFirst && target is Component owner) owner.Ended.UnsafeRegister(static ended => ClearEventObservers(ended!), owner);
    }

    /// <summary>Calls the action at each event of its type, until the owner is destroyed or <see cref="ClearEventObservers"/> is called for it.</summary>
    public static void On<T>(this object owner, Action<T> action) where T : EventBase => BindGameEventObserver(owner, action);

    public static void BindGameEventObserver<T>(object target, Action<T> action) where T : EventBase =>
        BindEventObserver(target, new GameEventObserver<T>(action));

    public static void ClearEventObservers(object target)
    {
        if (!_bindedObservers.Remove(target, out var observers)) return;
        foreach (var observer in observers) observer.Unsubscribe();
    }
}
