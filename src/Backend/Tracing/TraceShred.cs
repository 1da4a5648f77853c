using System.Text.Json.Nodes;

namespace Gaming.Tracing;

/// <summary>One write of one field of one node. A missing value is JSON null.</summary>
public sealed record TraceShred(Guid NodeId, string Field, JsonNode? Value);
