using System.Collections.Concurrent;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Gaming.Tracing;

/// <summary>Prints log entries when their span or trace has completed.</summary>
public sealed class LoggingTraceRecorder : ITraceRecorder
{
    static readonly JsonSerializerOptions Indented = new() { WriteIndented = true };
    static readonly string[] Shown = ["severity", "timestamp", "text", "callerFilePath", "callerLineNumber", "callerMemberName", "error", "warning", "critical", "nodeType", "parent"];

    static readonly ConcurrentDictionary<Guid, ConcurrentBag<(Guid Id, JsonObject Node)>> EntriesByParent = new();
    static volatile Action<LogSeverity, string>? _log;

    readonly ConcurrentDictionary<Guid, JsonObject> _nodes = new();

    public static LoggingTraceRecorder Instance { get; } = new();

    /// <summary>Fields of nodes that have not completed yet.</summary>
    public IReadOnlyDictionary<Guid, JsonObject> Nodes => _nodes;

    /// <summary>Sets the function that receives the messages. It is called on any thread.</summary>
    public static void RegisterLogFunction(Action<LogSeverity, string>? log) => _log = log;

    public Task RecordAsync(TraceShred shred)
    {
        var node = _nodes.GetOrAdd(shred.NodeId, _ => []);
        lock (node) node[shred.Field] = shred.Value?.Parent == null ? shred.Value : shred.Value.DeepClone();
        if (shred.Field == "parent" && (string?)node["nodeType"] == "log") EntriesByParent.GetOrAdd((Guid)shred.Value!, _ => []).Add((shred.NodeId, node));
        if (shred.Field == "completed" && (bool?)shred.Value == true) Complete(shred.NodeId);
        return Task.CompletedTask;
    }

    void Complete(Guid id)
    {
        _nodes.TryRemove(id, out _);
        if (!EntriesByParent.TryRemove(id, out var entries)) return;
        while (entries.TryTake(out var entry))
        {
            _nodes.TryRemove(entry.Id, out _);
            lock (entry.Node) Print(entry.Node);
        }
    }

    static void Print(JsonObject entry)
    {
        if (!Enum.TryParse<LogSeverity>((string?)entry["severity"], ignoreCase: true, out var severity)) return;
        var text = (string?)entry["text"] ?? (string?)entry["message"];
        var (file, line) = ((string?)entry["callerFilePath"], (int?)entry["callerLineNumber"] ?? 0);
        foreach (var name in Shown) entry.Remove(name);
        _log?.Invoke(severity, $"{severity} from {file}:{line}:{Environment.NewLine}{text}{Environment.NewLine}{entry.ToJsonString(Indented)}");
    }
}
