using System.Runtime.CompilerServices;

namespace Qel.Events;

/// <summary>How far one event has come among its observers.</summary>
sealed class ObserverWalk
{
    readonly List<(Delegate Handler, object? Owner)> _ended = [];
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
        if (index < Next && observer.Handler is { } handler) _ended.Add((handler, observer.Owner));
    }

    /// <summary>Whether it takes the place of one that had this event already. Who ends and renews a subscription while it is called would be called for ever.</summary>
    internal bool IsRenewed(IEventObserver observer) => Next > _known && _ended.Count > 0 && observer.Handler is { } handler
        && _ended.Exists(ended => handler.Method == ended.Handler.Method && (handler.Target == ended.Handler.Target || IsWrittenInPlace(handler) && observer.Owner == ended.Owner));

    // Code with values of its own has another target each time.
    static bool IsWrittenInPlace(Delegate handler) => handler.Target!.GetType().IsDefined(typeof(CompilerGeneratedAttribute), false);
}
