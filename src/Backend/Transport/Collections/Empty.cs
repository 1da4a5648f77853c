/*
 * Supplies empty collections and a one-element list, typed as read-only interfaces; the empty ones
 * are shared instances, so they cost no allocation per call.
 */
namespace Gaming.Collections;

public static class ReadOnlyList
{
    public static IReadOnlyList<T> Empty<T>() => Array.Empty<T>();

    public static IReadOnlyList<T> From<T>(T value) => new[] { value };
}

public static class ReadOnlyCollection
{
    public static IReadOnlyCollection<T> Empty<T>() => ReadOnlyList.Empty<T>();
}

public static class ReadOnlyDictionary
{
    public static IReadOnlyDictionary<TKey, T> Empty<TKey, T>() where TKey : notnull => System.Collections.ObjectModel.ReadOnlyDictionary<TKey, T>.Empty;
}
