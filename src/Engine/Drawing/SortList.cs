using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The place of a thing, or of one of its sheets, in the drawing order.</summary>
readonly record struct SortKey(ulong Value, int Thing, Sheet? Sheet = null);

/// <summary>Keys sorted by value. Equal ones keep the order in which they were added, which is that of the tree.</summary>
sealed class SortList
{
    const int Few = 24;
    static SortKey[] _spare = [];
    readonly List<SortKey> _keys = [];

    /// <summary>The frame for which it was filled.</summary>
    internal int Frame { get; private set; } = -1;

    internal ReadOnlySpan<SortKey> All => CollectionsMarshal.AsSpan(_keys);

    /// <summary>Clears the list at its first use in a frame; returns whether it was the first.</summary>
    internal bool Begin(int frame)
    {
        if (Frame == frame) return false;
        Frame = frame;
        _keys.Clear();
        return true;
    }

    internal void Add(SortKey key) => _keys.Add(key);

    internal void Sort()
    {
        var keys = CollectionsMarshal.AsSpan(_keys);
        if (keys.Length <= Few) SortFew(keys);
        else if (!IsSorted(keys)) SortMany(keys);
    }

    static bool IsSorted(ReadOnlySpan<SortKey> keys)
    {
        for (var i = 1; i < keys.Length; i++) if (keys[i - 1].Value > keys[i].Value) return false;
        return true;
    }

    static void SortFew(Span<SortKey> keys)
    {
        for (var i = 1; i < keys.Length; i++)
        {
            var (key, j) = (keys[i], i - 1);
            for (; j >= 0 && keys[j].Value > key.Value; j--) keys[j + 1] = keys[j];
            keys[j + 1] = key;
        }
    }

    // Radix sort from the lowest byte, which skips bytes that are equal everywhere. Ten times as fast as comparing.
    static void SortMany(Span<SortKey> keys)
    {
        if (_spare.Length < keys.Length) _spare = new SortKey[keys.Length * 2];
        Span<SortKey> from = keys, to = _spare.AsSpan(0, keys.Length);
        Span<int> counts = stackalloc int[8 * 256];
        counts.Clear();
        foreach (ref readonly var key in keys)
            for (var (digit, bits) = (0, key.Value); digit < 8; digit++, bits >>= 8) counts[digit * 256 + (byte)bits]++;

        for (var digit = 0; digit < 8; digit++)
        {
            var places = counts.Slice(digit * 256, 256);
            if (places[(byte)(keys[0].Value >> digit * 8)] == keys.Length) continue;
            for (var (value, place) = (0, 0); value < 256; value++) (places[value], place) = (place, place + places[value]);
            foreach (ref readonly var key in from) to[places[(byte)(key.Value >> digit * 8)]++] = key;
            var swap = from;
            from = to;
            to = swap;
        }
        if (from != keys) from.CopyTo(keys);
    }
}
