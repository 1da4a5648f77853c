/*
 * Maps each name to a list of values; AddParameter returns a new instance and leaves this one
 * unchanged.
 */
using System.Collections.Immutable;
using System.Text.Json;

namespace Gaming.Http.Abstractions;

/// <summary>Query parameters, each with its values in the order in which they were added.</summary>
public sealed record QueryString(ImmutableDictionary<string, ImmutableList<object?>> Parameters)
{
    public QueryString() : this(ImmutableDictionary<string, ImmutableList<object?>>.Empty) { }

    public QueryString(IReadOnlyDictionary<string, ImmutableList<object?>> parameters) : this(parameters.ToImmutableDictionary()) { }

    public QueryString AddParameter(string name, object? value) =>
        new(Parameters.SetItem(name, Parameters.GetValueOrDefault(name, []).Add(value)));

    /// <summary>
    /// Names may come in any order, but the values of a name must match in order.
    /// </summary>
    public bool Equals(QueryString? other) =>
        other != null && Parameters.Count == other.Parameters.Count
        && Parameters.All(pair => other.Parameters.TryGetValue(pair.Key, out var values) && pair.Value.SequenceEqual(values));

    /// <summary>
    /// XOR makes the hash independent of the order of names. Values are left out, which only causes
    /// more collisions.
    /// </summary>
    public override int GetHashCode() => Parameters.Keys.Aggregate(0, (hash, key) => hash ^ key.GetHashCode());

    /// <summary>
    /// Values are written as one JSON array, even a single one: a with 1 and 2 gives a=%5B1%2C2%5D.
    /// </summary>
    public override string ToString() =>
        string.Join("&", Parameters.Select(pair => $"{Uri.EscapeDataString(pair.Key)}={Uri.EscapeDataString(JsonSerializer.Serialize(pair.Value))}"));
}
