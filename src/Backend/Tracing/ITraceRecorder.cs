namespace Gaming.Tracing;

/// <summary>Decides what becomes of the field writes.</summary>
public interface ITraceRecorder
{
    Task RecordAsync(TraceShred shred);
}
