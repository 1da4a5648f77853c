namespace Qel.Vo;

/// <summary>The field of a level, with an isometric grid.</summary>
public class PlaygroundParallelogram : PlaygroundBase, IPlaygroundLayersContainer
{
    internal GridInfo? _gridInfo;

    public GroundLayer GroundLayer => (_groundLayer as GroundLayer)!;
    public ActorsLayer ActorsLayer => (_objectsLayer as ActorsLayer)!;

    GridInfo GridInfo => _gridInfo ??= TileGridStorage.Instance.GetGridInfoByCurrentLevel();

    public override Vector3 CellToWorld(Cell cell) => ConvertCellToWorld(cell);

    /// <summary>Also works for cells outside the grid.</summary>
    public Vector3 ConvertCellToWorld(Cell cell) => new(GridInfo.ToWorld(cell), 0);

    /// <summary>Finds the cell with the nearest centre. For points outside the grid this is a cell on its edge.</summary>
    public override Cell WorldToCell(Vector3 world)
    {
        var (place, half) = (new Vector2(world.X, world.Y), GridSize / 2);
        var (row, column, aslant) = (GridInfo.GetRowOffset, GridInfo.ColumnStep, GridInfo.ToGrid(place));
        // Inside the grid only the four cells around the point need testing. For points outside, every row does.
        var isInside = MathF.Abs(aslant.X) <= half && MathF.Abs(aslant.Y) <= half;
        var (first, last) = isInside ? ((int)MathF.Floor(aslant.X), (int)MathF.Ceiling(aslant.X)) : (-half, half);
        var (nearest, least) = (default(Cell), float.PositiveInfinity);
        for (var x = first; x <= last; x++)
        {
            var way = place - row * x;
            var y = (int)Math.Clamp(MathF.Round(Vector2.Dot(way, column) / column.LengthSquared()), -half, half);
            var distance = Vector2.DistanceSquared(way, column * y);
            if (distance < least) (nearest, least) = (new(x, y), distance);
        }
        return nearest;
    }

    public override Dictionary<Cell, IPlaygroundCell> GenerateGrid()
    {
        var (half, grid) = (GridSize / 2, new Dictionary<Cell, IPlaygroundCell>());
        for (var x = -half; x <= half; x++)
            for (var y = -half; y <= half; y++)
            {
                var (cell, centre) = (new Cell(x, y), GridInfo.ToWorld(new(x, y)));
                grid.Add(cell, new ParallelogramCell(new(centre, 0), [.. CellReferenceShape.Select(corner => centre + corner)], cell));
            }
        return grid;
    }
}
