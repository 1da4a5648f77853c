namespace Qel.Vo;

/// <summary>A place on the field's grid. Z is 0 and stands in saves only.</summary>
public readonly record struct Cell(int X, int Y, int Z = 0)
{
    public static Cell operator +(Cell one, Cell other) => new(one.X + other.X, one.Y + other.Y, one.Z + other.Z);

    public static Cell operator -(Cell one, Cell other) => new(one.X - other.X, one.Y - other.Y, one.Z - other.Z);
}
