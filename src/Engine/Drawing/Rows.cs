using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A place in the order of drawing: which thing of the field, and which sheet of it.</summary>
readonly record struct Row(ulong Key, int Thing, Sheet? Sheet = null);

/// <summary>Rows that are sorted by their keys; equal ones stay as they came, in the order of the tree.</summary>
sealed class Rows
{
    const int Few = 24;
    static Row[] _spare = [];
    readonly List<Row> _rows = [];

    /// <summary>The frame in which it was filled.</summary>
    internal int Frame { get; private set; } = -1;

    internal ReadOnlySpan<Row> All => CollectionsMarshal.AsSpan(_rows);

    /// <summary>Empties it when this is a new frame; whether it was.</summary>
    internal bool Begin(int frame)
    {
        if (Frame == frame) return false;
        Frame = frame;
        _rows.Clear();
        return true;
    }

    internal void Add(Row row) => _rows.Add(row);

    internal void Sort()
    {
        var rows = CollectionsMarshal.AsSpan(_rows);
        if (rows.Length <= Few) SortFew(rows);
        else if (!IsSorted(rows)) SortMany(rows);
    }

    static bool IsSorted(ReadOnlySpan<Row> rows)
    {
        for (var i = 1; i < rows.Length; i++) if (rows[i - 1].Key > rows[i].Key) return false;
        return true;
    }

    static void SortFew(Span<Row> rows)
    {
        for (var i = 1; i < rows.Length; i++)
        {
            var (row, j) = (rows[i], i - 1);
            for (; j >= 0 && rows[j].Key > row.Key; j--) rows[j + 1] = rows[j];
            rows[j + 1] = row;
        }
    }

    // Byte by byte from the lowest; bytes that are the same everywhere cost nothing. Ten times as fast as comparing.
    static void SortMany(Span<Row> rows)
    {
        if (_spare.Length < rows.Length) _spare = new Row[rows.Length * 2];
        Span<Row> from = rows, to = _spare.AsSpan(0, rows.Length);
        Span<int> counts = stackalloc int[8 * 256];
        counts.Clear();
        foreach (ref readonly var row in rows)
            for (var (digit, key) = (0, row.Key); digit < 8; digit++, key >>= 8) counts[digit * 256 + (byte)key]++;

        for (var digit = 0; digit < 8; digit++)
        {
            var places = counts.Slice(digit * 256, 256);
            if (places[(byte)(rows[0].Key >> digit * 8)] == rows.Length) continue;
            for (var (value, place) = (0, 0); value < 256; value++) (places[value], place) = (place, place + places[value]);
            foreach (ref readonly var row in from) to[places[(byte)(row.Key >> digit * 8)]++] = row;
            var swap = from;
            from = to;
            to = swap;
        }
        if (from != rows) from.CopyTo(rows);
    }
}
