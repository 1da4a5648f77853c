namespace Qel.Vo;

/// <summary>Collects events until they may be sent. Dispose sends them in order.</summary>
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
