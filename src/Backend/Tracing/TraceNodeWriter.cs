using System.Collections.Concurrent;
using System.Text.Json.Nodes;

namespace Gaming.Tracing;

/// <summary>Implements traces, spans and log entries. The interfaces limit what a caller can do with each.</summary>
public class TraceNodeWriter : ITraceWriter, ISpanWriter, ILogEntryWriter
{
    public const string UnknownFieldNamePrefix = "<unknown>";

    readonly ITraceRecorder? _recorder;
    readonly ITraceContainerNodeWriter? _parent;
    readonly Action<TraceNodeWriter>? _end;
    int _unknownFields;
    readonly ConcurrentDictionary<string, JsonNode?> _propagateDown = new();
    readonly ConcurrentBag<Guid> _children = [];

    internal TraceNodeWriter(ITraceRecorder? recorder, Guid id, ITraceContainerNodeWriter? parent, Action<TraceNodeWriter>? end)
    {
        (_recorder, Id, _parent, _end) = (recorder, id, parent, end);
        parent?.RegisterChild(id);
    }

    public virtual Guid Id { get; }

    internal IReadOnlyCollection<Guid> Children => _children;

    public virtual void WriteField(string? name, JsonNode? value, bool propagateUp, bool propagateDown) =>
        _ = WriteFieldAsync(name, value, propagateUp, propagateDown);

    public virtual void RegisterChild(Guid id)
    {
        _children.Add(id);
        _parent?.RegisterChild(id);
    }

    public virtual PropagationContext ExtractPropagationContext() => throw new NotSupportedException();

    public virtual void InjectPropagationContext(PropagationContext context) => throw new NotSupportedException();

    public virtual void Dispose()
    {
        try { _end?.Invoke(this); }
        catch (Exception) { /* Tracing never disturbs the traced work. */ }
        GC.SuppressFinalize(this);
    }

    async Task WriteFieldAsync(string? name, JsonNode? value, bool propagateUp, bool propagateDown)
    {
        try
        {
            if (propagateUp) _parent?.WriteField(name, value?.DeepClone(), true, false);
            if (propagateDown && name != null) _propagateDown[name] = value;
            if (_recorder == null) return;
            name ??= $"{UnknownFieldNamePrefix}_{Interlocked.Increment(ref _unknownFields) - 1}";
            await _recorder.RecordAsync(new(Id, name, value)).ConfigureAwait(false);
        }
        catch (Exception) { /* Tracing never disturbs the traced work. */ }
    }
}
