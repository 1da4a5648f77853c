using System.Collections.Concurrent;

namespace Gaming.Tracing;

/// <summary>Passes each field to several recorders, one after the other.</summary>
public sealed class CompositeTraceRecorder : ITraceRecorder
{
    readonly ConcurrentDictionary<ITraceRecorder, bool> _children = new(ReferenceEqualityComparer.Instance);

    public static CompositeTraceRecorder Instance { get; } = new();

    public bool TryAddRecorder(ITraceRecorder recorder) => _children.TryAdd(recorder, true);

    public bool TryRemoveRecorder(ITraceRecorder recorder) => _children.TryRemove(recorder, out _);

    public async Task RecordAsync(TraceShred shred)
    {
        foreach (var (recorder, _) in _children) await recorder.RecordAsync(shred).ConfigureAwait(false);
    }
}
