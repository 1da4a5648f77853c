/*
 * Describes a failed request with typed members, such as an HttpStatus for the status.
 */
using System.Collections.Immutable;
using System.Text.Json.Nodes;

namespace Gaming.Http.Abstractions;

public sealed record ProblemDetails(Uri? Type, string? Title, HttpStatus? Status, string? Detail, string? Instance, ImmutableDictionary<string, JsonNode?> ExtensonMembers);
