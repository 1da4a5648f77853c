namespace Qel.Vo;

/// <summary>A cell of the field's grid. Z is always 0 and exists only for the save format.</summary>
public readonly record struct Cell(int X, int Y, int Z = 0)
{
    public static Cell operator +(Cell one, Cell other) => new(one.X + other.X, one.Y + other.Y, one.Z + other.Z);

    public static Cell operator -(Cell one, Cell other) => new(one.X - other.X, one.Y - other.Y, one.Z - other.Z);
}
