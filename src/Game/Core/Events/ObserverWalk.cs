using System.Runtime.CompilerServices;

namespace Qel.Events;

/// <summary>How far one event has come among its observers.</summary>
sealed class ObserverWalk
{
    readonly List<Delegate> _ended = [];
    int _known;

    /// <summary>The observer that is called next.</summary>
    internal int Next { get; set; }

    internal void Begin(int known) => (Next, _known) = (0, known);

    internal void End() => _ended.Clear();

    internal void CloseGap(int index)
    {
        if (index < Next) Next--;
        if (index < _known) _known--;
    }

    /// <summary>Keeps what was called in this walk and has ended since.</summary>
    internal void RememberEnded(int index, IEventObserver observer)
    {
        if (index < Next && observer.Handler is { } handler) _ended.Add(handler);
    }

    /// <summary>Whether it takes the place of one that had this event already. Who ends and renews a subscription while it is called would be called for ever.</summary>
    internal bool IsRenewed(IEventObserver observer) => Next > _known && _ended.Count > 0 && TakesPlace(observer.Handler);

    bool TakesPlace(Delegate? handler) => handler != null && _ended.Exists(ended => TakesPlace(handler, ended));

    // The same code for the same owner. What is written in place, with values of its own, is a new owner each time.
    static bool TakesPlace(Delegate handler, Delegate ended) =>
        handler.Method == ended.Method && (handler.Target == ended.Target || handler.Target!.GetType().IsDefined(typeof(CompilerGeneratedAttribute), false));
}
