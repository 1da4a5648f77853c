namespace Qel.Vo;

/// <summary>Events that wait until something is certain. Disposed, it raises them in order.</summary>
public sealed class AnalyticEventsPendingBuffer : IDisposable
{
    readonly List<AnalyticEventBase> _pendingEvents = [];

    public void Add(AnalyticEventBase pendingEvent) => _pendingEvents.Add(pendingEvent);

    public void Add(IEnumerable<AnalyticEventBase> pendingEvents) => _pendingEvents.AddRange(pendingEvents);

    public void Add(AnalyticEventsPendingBuffer buffer) => _pendingEvents.AddRange(buffer._pendingEvents);

    public void Dispose()
    {
        foreach (var pending in _pendingEvents) pending.Invoke();
    }
}
