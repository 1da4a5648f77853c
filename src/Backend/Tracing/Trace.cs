namespace Gaming.Tracing;

/// <summary>One logical chain of work. Each asynchronous flow sees its own.</summary>
public static class Trace
{
    static readonly AsyncLocal<ITraceWriter?> Flow = new();
    static volatile ITraceRecorder? _recorder;

    internal static ITraceRecorder? Recorder => _recorder;

    internal static ITraceWriter? Current => Flow.Value;

    /// <summary>Nodes made from now on write to this recorder.</summary>
    public static void RegisterStorage(ITraceRecorder? recorder) => _recorder = recorder;

    /// <summary>The flow's trace, or a new one.</summary>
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

    /// <summary>Goes on with a trace that began elsewhere.</summary>
    public static ITraceWriter Propagate(Guid id) => MakeCurrent(new TraceNodeWriter(Recorder, id, null, _ => ResetCurrent()));

    static ITraceWriter MakeCurrent(ITraceWriter writer) => Flow.Value ??= writer;

    static void ResetCurrent() => Flow.Value = null;
}
