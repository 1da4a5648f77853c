using System.Text.Json.Nodes;

namespace Gaming.Tracing;

/// <summary>Collects fields and stores them in batches.</summary>
public sealed class BatchingTraceRecorder(ITraceStorage storage, Func<TraceBatch, bool> isEnough) : ITraceRecorder
{
    readonly Lock _lock = new();
    TraceBatch _current = new();

    public Task RecordAsync(TraceShred shred)
    {
        TraceBatch full;
        lock (_lock)
        {
            _current.Add(shred);
            if (!isEnough(_current)) return Task.CompletedTask;
            (full, _current) = (_current, new());
        }
        return storage.StoreAsync(full);
    }
}

public interface ITraceStorage
{
    Task StoreAsync(TraceBatch batch);
}

/// <summary>The newest fields of each node, by the node's id.</summary>
public sealed class TraceBatch
{
    public JsonObject Nodes { get; } = [];

    public void Add(TraceShred shred)
    {
        var id = shred.NodeId.ToString();
        if (Nodes[id] is not JsonObject node) Nodes[id] = node = [];
        node[shred.Field] = shred.Value?.DeepClone();
    }
}
