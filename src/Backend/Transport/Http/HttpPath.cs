/*
 * Keeps path segments unescaped and escapes them only in ToString, so a slash inside a segment
 * cannot split it.
 */
using System.Collections.Immutable;

namespace Gaming.Http.Abstractions;

/// <summary>The unescaped segments of a path.</summary>
public sealed record HttpPath(ImmutableList<string> Parts)
{
    public const string Separator = "/";

    static readonly string[] SeparatorArray = [Separator];

    public HttpPath(params IEnumerable<string> parts) : this(parts.ToImmutableList()) { }

    /// <summary>
    /// Drops empty segments: "/a//b/" gives a and b. It does not decode, so pass unescaped text.
    /// </summary>
    public static implicit operator HttpPath(string text) => new(text.Split(SeparatorArray, StringSplitOptions.RemoveEmptyEntries));

    public static implicit operator string(HttpPath path) => path.ToString();

    public HttpPath Join(HttpPath right) => new(Parts.AddRange(right.Parts));

    /// <summary>
    /// Compares segments in order, since ImmutableList itself compares by reference.
    /// </summary>
    public bool Equals(HttpPath? other) => other != null && Parts.SequenceEqual(other.Parts);

    public override int GetHashCode() => Parts.Aggregate(Parts.Count, HashCode.Combine);

    public override string ToString() => Separator + string.Join(Separator, Parts.Select(Uri.EscapeDataString));
}
