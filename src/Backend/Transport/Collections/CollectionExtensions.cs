/*
 * Presents sequences and collections through read-only interfaces: the To methods may copy, while
 * the As methods return the same object.
 */
namespace Gaming.Collections.Extensions;

public static class CollectionExtensions
{
    /// <summary>Returns the sequence itself when it is a list, otherwise a copy.</summary>
    public static IReadOnlyList<T> ToReadOnlyList<T>(this IEnumerable<T> source) => source as IReadOnlyList<T> ?? source.ToArray();

    public static IReadOnlyCollection<T> ToReadOnlyCollection<T>(this IEnumerable<T> source) => source.ToReadOnlyList();

    /// <summary>
    /// Always builds a new dictionary, and throws when two elements have the same key.
    /// </summary>
    public static IReadOnlyDictionary<TKey, TElement> ToReadOnlyDictionary<T, TKey, TElement>(this IEnumerable<T> source, Func<T, TKey> keySelector, Func<T, TElement> elementSelector) where TKey : notnull =>
        source.ToDictionary(keySelector, elementSelector);

    /// <summary>
    /// Changes only the static type, so that var and type inference see the interface instead of
    /// the concrete class.
    /// </summary>
    public static IReadOnlyCollection<T> AsReadOnlyCollection<T>(this IReadOnlyCollection<T> source) => source;

    public static IReadOnlyList<T> AsReadOnlyList<T>(this IReadOnlyList<T> source) => source;

    public static IReadOnlyDictionary<TKey, T> AsReadOnlyList<TKey, T>(this IReadOnlyDictionary<TKey, T> source) where TKey : notnull => source;
}
