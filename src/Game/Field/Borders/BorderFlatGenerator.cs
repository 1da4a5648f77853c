/*
 * Puts pieces of coast on the water cells that touch land. GenerateBorder floods over the land
 * from the given tiles, adds a piece on each water cell it meets and removes pieces from cells
 * that have become land. It then lets UpdateBorders choose the pictures again, because new land
 * also changes the neighbours of pieces that already stood there.
 */
namespace Qel.Vo;

/// <summary>Draws a ring of coast around the connected land of a level.</summary>
public sealed partial class BorderFlatGenerator : Component, IBorderGenerator
{
    internal BorderStorage _storage;
    readonly Dictionary<Cell, BorderFlatTile> _borderTiles = [];
    BorderController _controller = null!;

    GroundLayer GroundLayer => _controller.LayersContainer.GroundLayer;

    public void Init(BorderController controller) => _controller = controller;

    public async Task GenerateBorder<T>(IEnumerable<T> tiles) where T : TileDataBase
    {
        if (LevelsCatalog.Instance?.GetLevel(GameLevelManager.CurLevelID) is not { IsNeedGenerateFlatBorder: true }) return;
        // Shared by the start tiles, so that land reached from one is not walked again from the
        // next.
        var visited = new HashSet<Cell>();
        foreach (var tile in tiles) GenerationProcess(tile.position, visited);
        await UpdateBorders();
    }

    public async Task UpdateBorders()
    {
        // The copy keeps the loop valid if pieces are added or released while an update is
        // awaited.
        foreach (var piece in _borderTiles.Values.ToArray()) await piece.UpdateBorder(GroundLayer, _storage);
    }

    /// <summary>Does nothing, since scenery has no coast.</summary>
    public void CreateBorder<T>(T tile, SceneObject? root, int order, Vector3 offset) where T : TileDataBase { }

    /// <summary>Visits all land connected with the cell and puts coast around it. A stack replaces recursion, since the land may be a whole level.</summary>
    public void GenerationProcess(Cell cell, HashSet<Cell> visited)
    {
        var open = new Stack<Cell>([cell]);
        while (open.TryPop(out var next))
        {
            // Water is not expanded, so the walk ends at the coast. Land pushes its eight
            // neighbours on its first visit; when a neighbour pushes it back, the second visit
            // removes a piece left from when the cell was water.
            if (!IsPlayable(GroundLayer, next)) AddBorder(next);
            else if (!visited.Add(next)) ReleaseBorder(next);
            else foreach (var step in Directions.Directions8) open.Push(next + step);
        }
    }

    public void ReleaseBorder(Cell cell)
    {
        if (_borderTiles.Remove(cell, out var piece)) piece.Object.Destroy();
    }

    public void ReleaseCurrent()
    {
        foreach (var piece in _borderTiles.Values) piece.Object.Destroy();
        _borderTiles.Clear();
    }

    /// <summary>
    /// A cell without a ground tile fails the pattern and counts as water.
    /// </summary>
    internal static bool IsPlayable(GroundLayer ground, Cell cell) => ground.GetTileAt<GroundTileObject>(cell) is { Data.IsNotPlayable: false };

    void AddBorder(Cell cell)
    {
        if (_borderTiles.ContainsKey(cell)) return;
        var piece = _borderTiles[cell] = new BorderFlatTile();
        piece.Object.Position = _controller.CellConverter.CellToWorld(cell);
        piece.Configurate(cell);
        _controller.LevelController.BorderTransform.Add(piece);
    }
}
