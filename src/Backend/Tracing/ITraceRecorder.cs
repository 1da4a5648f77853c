namespace Gaming.Tracing;

/// <summary>Receives every field that is written to a trace.</summary>
public interface ITraceRecorder
{
    Task RecordAsync(TraceShred shred);
}
