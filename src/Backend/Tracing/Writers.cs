using System.Text.Json.Nodes;

namespace Gaming.Tracing;

public interface ITraceNodeWriter
{
    Guid Id { get; }

    void WriteField(string? name, JsonNode? value, bool propagateUp, bool propagateDown);
}

public interface ITraceContainerNodeWriter : ITraceNodeWriter, IDisposable
{
    void RegisterChild(Guid id);

    PropagationContext ExtractPropagationContext();

    void InjectPropagationContext(PropagationContext context);
}

public interface ITraceChildNodeWriter : ITraceNodeWriter;

public interface ITraceWriter : ITraceContainerNodeWriter;

public interface ISpanWriter : ITraceContainerNodeWriter, ITraceChildNodeWriter;

public interface ILogEntryWriter : ITraceChildNodeWriter;
