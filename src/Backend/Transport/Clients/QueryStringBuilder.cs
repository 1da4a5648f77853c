/*
 * Collects encoded pairs in call order, and ToString joins them behind a question mark, or gives
 * an empty string when there are none.
 */
using System.Globalization;

namespace Gaming.ClientUtilities;

/// <summary>Builds an encoded query string, without null values.</summary>
public sealed class QueryStringBuilder
{
    readonly List<string> _segments = [];

    public static QueryStringBuilder Create() => new();

    public static string CombinePair(string key, string value) => $"{Uri.EscapeDataString(key)}={Uri.EscapeDataString(value)}";

    public QueryStringBuilder Add<T>(string key, T? item)
    {
        // The invariant culture keeps numbers and dates independent of the machine: 1.5 never
        // becomes "1,5".
        var text = item is IFormattable number ? number.ToString(null, CultureInfo.InvariantCulture) : item?.ToString();
        if (text != null) _segments.Add(CombinePair(key, text));
        return this;
    }

    public QueryStringBuilder AddRange<T>(string key, IEnumerable<T>? items)
    {
        // Repeats the key for each item: "id" with 1 and 2 gives ?id=1&id=2.
        foreach (var item in items ?? []) Add(key, item);
        return this;
    }

    public override string ToString() => _segments.Count == 0 ? "" : "?" + string.Join("&", _segments);
}
