namespace Gaming.Tracing;

/// <summary>A logical operation with its spans and log entries. Each asynchronous flow has its own.</summary>
public static class Trace
{
    static readonly AsyncLocal<ITraceWriter?> Flow = new();
    static volatile ITraceRecorder? _recorder;

    internal static ITraceRecorder? Recorder => _recorder;

    internal static ITraceWriter? Current => Flow.Value;

    /// <summary>Sets the recorder for all nodes that are created from now on.</summary>
    public static void RegisterStorage(ITraceRecorder? recorder) => _recorder = recorder;

    /// <summary>Returns the current trace, or starts one.</summary>
    public static ITraceWriter Start()
    {
        if (Current is { } current) return current;
        var trace = new TraceNodeWriter(Recorder, Guid.NewGuid(), null, End);
        return MakeCurrent(((ITraceWriter)trace).Start().SetNodeType(TraceNodeType.Trace));

        static void End(TraceNodeWriter writer)
        {
            ((ITraceWriter)writer).Finish();
            ResetCurrent();
        }
    }

    /// <summary>Continues a trace that was started elsewhere.</summary>
    public static ITraceWriter Propagate(Guid id) => MakeCurrent(new TraceNodeWriter(Recorder, id, null, _ => ResetCurrent()));

    static ITraceWriter MakeCurrent(ITraceWriter writer) => Flow.Value ??= writer;

    static void ResetCurrent() => Flow.Value = null;
}
