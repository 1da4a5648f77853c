namespace Qel.Vo;

/// <summary>How far a cell lies from the next: along x by the row offsets, along y by half the column offsets, to the left.</summary>
public sealed class GridInfo(float xRowOffset, float yRowOffset, float xColumnOffset, float yColumnOffset)
{
    /// <summary>x runs up to the right and y up to the left, as all maps are drawn.</summary>
    public static readonly GridInfo Isometric = new(1.25f, .78125f, 2.5f, 1.5625f);

    public float XRowOffset { get; } = xRowOffset;
    public float YRowOffset { get; } = yRowOffset;
    public float XColumnOffset { get; } = xColumnOffset;
    public float YColumnOffset { get; } = yColumnOffset;
    public Vector2 GetRowOffset => new(XRowOffset, YRowOffset);
    public Vector2 GetColumnOffset => new(XColumnOffset, YColumnOffset);

    /// <summary>One step along y.</summary>
    internal Vector2 ColumnStep { get; } = new(-xColumnOffset / 2, yColumnOffset / 2);

    public Vector2 ToWorld(Cell cell) => GetRowOffset * cell.X + ColumnStep * cell.Y;

    /// <summary>The x and y of a place, with what lies between two cells.</summary>
    internal Vector2 ToGrid(Vector2 place)
    {
        var (row, column) = (GetRowOffset, ColumnStep);
        return new Vector2(Cross(place, column), Cross(row, place)) / Cross(row, column);
    }

    static float Cross(Vector2 one, Vector2 other) => one.X * other.Y - one.Y * other.X;
}
