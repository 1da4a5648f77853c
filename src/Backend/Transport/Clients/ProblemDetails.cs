/*
 * Receives the service's JSON description of a failure; absent members stay null, and members
 * without a property of their own collect in Extensions.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Gaming.ClientUtilities;

/// <summary>The service's explanation for a refused request.</summary>
public sealed class ProblemDetails
{
    public string? Type { get; set; }

    public string? Title { get; set; }

    public int? Status { get; set; }

    public string? Detail { get; set; }

    [JsonExtensionData]
    public Dictionary<string, JsonElement> Extensions { get; set; } = [];
}
