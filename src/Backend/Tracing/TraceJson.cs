using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Gaming.Tracing;

/// <summary>Converts values to JSON for the fields of a node.</summary>
static class TraceJson
{
    static readonly JsonSerializerOptions Options = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        ReferenceHandler = ReferenceHandler.IgnoreCycles,
        Converters = { new JsonStringEnumConverter(JsonNamingPolicy.CamelCase) },
    };

    internal static JsonNode Of(object value)
    {
        ArgumentNullException.ThrowIfNull(value);
        return JsonSerializer.SerializeToNode(value, value.GetType(), Options)!;
    }

    internal static JsonObject ObjectOf(object value) =>
        Of(value) as JsonObject ?? throw new ArgumentException($"{value.GetType().Name} does not convert to a JSON object.", nameof(value));

    /// <summary>Uses the names of the classic exception serialisation, which log filters expect.</summary>
    internal static JsonObject OfException(Exception exception)
    {
        ArgumentNullException.ThrowIfNull(exception);
        return new()
        {
            ["ClassName"] = exception.GetType().FullName,
            ["Message"] = exception.Message,
            ["InnerException"] = exception.InnerException is { } inner ? OfException(inner) : null,
            ["StackTraceString"] = exception.StackTrace,
            ["HResult"] = exception.HResult,
            ["Source"] = exception.Source,
        };
    }
}
