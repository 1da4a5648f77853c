namespace Qel.Vo;

/// <summary>How cells lie in the world: x runs up to the right and y up to the left.</summary>
public static class Isometric
{
    public static readonly Vector2 CellSize = new(2.5f, 1.5625f);

    public static Vector2 ToWorld(Cell cell) => new Vector2(cell.X - cell.Y, cell.X + cell.Y) * CellSize / 2;

    public static Cell ToCell(Vector2 world)
    {
        var (across, up) = (world.X / CellSize.X, world.Y / CellSize.Y);
        return new((int)MathF.Round(up + across), (int)MathF.Round(up - across));
    }
}
