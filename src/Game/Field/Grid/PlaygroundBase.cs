namespace Qel.Vo;

/// <summary>A field of cells with one layer for the ground and one for the objects on it.</summary>
public abstract class PlaygroundBase : Component, ICellConverter
{
    internal PlaygroundLayer? _groundLayer;
    internal PlaygroundLayer? _objectsLayer;
    internal int _gridSize = 100;

    public int GridSize => _gridSize;
    public PlaygroundLayer? GroudLayer => _groundLayer;
    public PlaygroundLayer? ObjectsLayer => _objectsLayer;

    /// <summary>The corners of each cell, relative to its centre.</summary>
    public IReadOnlyList<Vector2> CellReferenceShape { get; internal set; } = [];

    // Made on demand, since only tools need these ten thousand cells.
    public IReadOnlyDictionary<Cell, IPlaygroundCell> CachedGrid => field ??= GenerateGrid();

    public abstract Vector3 CellToWorld(Cell cell);

    public abstract Cell WorldToCell(Vector3 world);

    public abstract Dictionary<Cell, IPlaygroundCell> GenerateGrid();

    public virtual void ClearPlayground()
    {
        _objectsLayer?.ClearLayer(true);
        _groundLayer?.ClearLayer(true);
    }

    protected override void OnCreated()
    {
        _groundLayer?.Configurate(this);
        _objectsLayer?.Configurate(this);
    }
}
