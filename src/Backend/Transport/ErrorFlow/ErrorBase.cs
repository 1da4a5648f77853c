/*
 * Holds what errors have in common whatever set their type belongs to, and turns arbitrary objects
 * into JSON details.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Gaming.ServiceModel.ErrorFlow;

/// <summary>An error of a service, with a type for code, a reason for people, and details.</summary>
public abstract class ErrorBase
{
    static readonly JsonSerializerOptions DetailsOptions = new() { Converters = { new JsonStringEnumConverter(JsonNamingPolicy.CamelCase), new UtcConverter() } };
    static readonly JsonSerializerOptions Indented = new() { WriteIndented = true };

    public ErrorTypeBase Type { get; set; } = ErrorType.Unknown;

    public string Reason { get; set; } = nameof(ErrorType.Unknown);

    public JsonObject Details { get; set; } = [];

    /// <summary>
    /// Serialises by runtime type, so that members of the actual class are included. The value must
    /// become a JSON object; a list or a plain string makes AsObject throw.
    /// </summary>
    public static JsonObject ToDetails(object? details) =>
        details == null ? [] : JsonSerializer.SerializeToNode(details, details.GetType(), DetailsOptions)!.AsObject();

    public override string ToString() => $"{Type} ({Reason}): {Details.ToJsonString(Indented)}";

    sealed class UtcConverter : JsonConverter<DateTime>
    {
        public override DateTime Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => reader.GetDateTime().ToUniversalTime();

        /// <summary>
        /// Writes times in UTC. ToUniversalTime treats a value of unspecified kind as local time.
        /// </summary>
        public override void Write(Utf8JsonWriter writer, DateTime value, JsonSerializerOptions options) => writer.WriteStringValue(value.ToUniversalTime());
    }
}
