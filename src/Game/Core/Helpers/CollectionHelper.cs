namespace Qel.Vo;

public static class CollectionHelper
{
    /// <summary>A random element, all equally likely.</summary>
    public static T Random<T>(this IEnumerable<T> source)
    {
        ArgumentNullException.ThrowIfNull(source);
        var all = source as IReadOnlyList<T> ?? [.. source];
        return all.Count > 0 ? Chance.Of(all) : throw new ArgumentException($"Collection '{source}' is empty (T: {typeof(T).Name}).", nameof(source));
    }

    /// <summary>Adds the entries whose keys are missing, and keeps existing ones.</summary>
    public static Dictionary<TKey, TValue> AddRange<TKey, TValue>(this Dictionary<TKey, TValue> destination, IReadOnlyDictionary<TKey, TValue> source) where TKey : notnull
    {
        foreach (var (key, value) in source) destination.TryAdd(key, value);
        return destination;
    }

    /// <summary>The next element, which after the last is the first again. Null for an empty list.</summary>
    public static T? GetNextCircular<T>(this IReadOnlyList<T> list, int curIndex) =>
        list.Count == 0 ? default : list[curIndex + 1 < list.Count ? curIndex + 1 : 0];

    /// <summary>Rotates the list to begin after the given element, and leaves that element out. A list of one is returned unchanged.</summary>
    public static List<T> OrderByThread<T>(this List<T> list, T threadLastElement)
    {
        if (list.Count == 1) return list;
        var last = list.IndexOf(threadLastElement);
        return [.. list.Skip(last + 1), .. list.Take(last)];
    }

    /// <summary>Removes matching elements and returns their number. Faster than RemoveAll, but changes the order of the rest.</summary>
    public static int RemoveAllWithoutOrder<T>(this List<T> list, Predicate<T> match)
    {
        var before = list.Count;
        for (var i = before - 1; i >= 0; i--)
        {
            if (!match(list[i])) continue;
            list[i] = list[^1];
            list.RemoveAt(list.Count - 1);
        }
        return before - list.Count;
    }

    /// <summary>Formats a sequence for logs: [a,b].</summary>
    public static string ToElemsString<T>(this IEnumerable<T> sequence) => $"[{string.Join(',', sequence)}]";
}
