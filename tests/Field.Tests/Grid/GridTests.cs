/*
 * Checks the slanted grid: from cell to world and back, the number of cells, and the table of
 * directions. Make sets the fields of a PlaygroundParallelogram directly, so no scene or host is
 * needed. The search for the nearest cell is compared with a plain search through all cells.
 */
namespace Field.Tests.Grid;

public sealed class GridTests
{
    static readonly GridInfo _square = new(1, 0, 0, 2);

    [Fact]
    public void Cells_lie_aslant_and_the_nearest_is_found_from_anywhere()
    {
        // The two cells differ by 2 in X and their places by (2, 1), so one step in X moves by (1,
        // .5).
        Assert.Equal(new Vector3(1, 1.5f, 0), Make(new(1, .5f, 1, .5f), 10).CellToWorld(new(2, 2)));
        Assert.Equal(new Vector3(-1, .5f, 0), Make(new(1, .5f, 1, .5f), 10).CellToWorld(new(0, 2)));
        // The fixed seed gives the same places in each run.
        var luck = new Random(3);
        // The sizes 0 and 1 give a grid of one cell, which must then be the answer for every
        // place.
        foreach (var (info, size) in new[] { (GridInfo.Isometric, 21), (GridInfo.Isometric, 0), (GridInfo.Isometric, 1), (_square, 8), (new GridInfo(1, .5f, 1, .5f), 12) })
        {
            var grid = Make(info, size);
            foreach (var cell in grid.CachedGrid.Values) Assert.Equal(cell.CellPos, grid.WorldToCell(cell.WorldPos));
            for (var i = 0; i < 2000; i++)
            {
                var place = new Vector3(luck.NextSingle() * 80 - 40, luck.NextSingle() * 60 - 30, 0);
                var least = grid.CachedGrid.Values.Min(cell => Vector3.Distance(cell.WorldPos, place));
                // Distances are compared, not cells, because a place halfway between two cells has
                // two right answers. Many places lie outside the grid, where the nearest cell at
                // its edge is expected.
                Assert.Equal(least, Vector3.Distance(grid.CellToWorld(grid.WorldToCell(place)), place), 1e-3f);
            }
        }
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 1)]
    [InlineData(4, 25)]
    [InlineData(5, 25)]
    [InlineData(100, 10201)]
    public void A_grid_has_as_many_cells_on_each_side_of_its_middle(int size, int cells)
    {
        var grid = Make(GridInfo.Isometric, size);
        Assert.Equal(cells, grid.CachedGrid.Count);
        // Half the size is rounded towards zero: 5 gives 2 cells on each side, so 5 * 5 = 25, and
        // 100 gives 101 * 101 = 10201. The first key is the corner with the lowest X and Y.
        Assert.Equal(new Cell(-size / 2, -size / 2), grid.CachedGrid.Keys.First());
    }

    [Fact]
    public void Directions_and_offsets_belong_together()
    {
        foreach (var offset in Directions.Directions8) Assert.Equal(offset, Directions.DirectionToVector(Directions.VectorToDirection(offset)));
        // Both lists must keep the same order, since they are compared entry by entry.
        Assert.Equal(Directions.Directions4, Directions.Directions4Enum.Select(Directions.DirectionToVector));
        // No offset has no direction. Two directions joined as flags, or none at all, have no
        // offset either, and each of these throws instead of giving a default.
        Assert.Throws<KeyNotFoundException>(() => Directions.VectorToDirection(default));
        Assert.Throws<KeyNotFoundException>(() => Directions.DirectionToVector(Directions.Direction.Top | Directions.Direction.Left));
        Assert.Throws<KeyNotFoundException>(() => Directions.DirectionToVector(default));
    }

    static PlaygroundParallelogram Make(GridInfo info, int size) => new() { _gridInfo = info, _gridSize = size };
}
