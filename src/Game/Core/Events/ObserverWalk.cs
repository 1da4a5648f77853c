using System.Runtime.CompilerServices;

namespace Qel.Events;

/// <summary>The delivery of one event: its position in the list of observers.</summary>
sealed class ObserverWalk
{
    readonly List<(Delegate Handler, object? Owner)> _ended = [];
    int _known;

    /// <summary>The index of the observer to call next.</summary>
    internal int Next { get; set; }

    internal void Begin(int known) => (Next, _known) = (0, known);

    internal void End() => _ended.Clear();

    internal void CloseGap(int index)
    {
        if (index < Next) Next--;
        if (index < _known) _known--;
    }

    /// <summary>Remembers an observer that received this event and was removed afterwards.</summary>
    internal void RememberEnded(int index, IEventObserver observer)
    {
        if (index < Next && observer.Handler is { } handler) _ended.Add((handler, observer.Owner));
    }

    /// <summary>Whether the observer repeats one that already received this event. Otherwise a handler that renews its subscription would be called forever.</summary>
    internal bool IsRenewed(IEventObserver observer) => Next > _known && _ended.Count > 0 && observer.Handler is { } handler && TakesPlace(handler, observer.Owner);

    // A method of its own: within IsRenewed, the lambda would allocate for every observer.
    bool TakesPlace(Delegate handler, object? owner) =>
        _ended.Exists(ended => handler.Method == ended.Handler.Method && (handler.Target == ended.Handler.Target || IsWrittenInPlace(handler) && owner == ended.Owner));

    // Lambdas that capture variables have a new target object each time, so only their method and owner can be compared.
    static bool IsWrittenInPlace(Delegate handler) => handler.Target!.GetType().IsDefined(typeof(CompilerGeneratedAttribute), false);
}
