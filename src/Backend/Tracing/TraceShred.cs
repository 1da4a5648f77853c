using System.Text.Json.Nodes;

namespace Gaming.Tracing;

/// <summary>A value written to a field of a node. Null is stored as JSON null.</summary>
public sealed record TraceShred(Guid NodeId, string Field, JsonNode? Value);
