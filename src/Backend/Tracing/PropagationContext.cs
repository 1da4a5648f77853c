using System.Text.Json.Nodes;

namespace Gaming.Tracing;

public sealed record PropagationContext(IReadOnlyDictionary<string, JsonNode?> PropagateUp, IReadOnlySet<Guid> Children);
