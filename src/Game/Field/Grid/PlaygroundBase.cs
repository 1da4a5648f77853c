namespace Qel.Vo;

/// <summary>A field of cells, with a layer for its ground and one for what stands there.</summary>
public abstract class PlaygroundBase : Component, ICellConverter
{
    internal PlaygroundLayer? _groundLayer;
    internal PlaygroundLayer? _objectsLayer;
    internal int _gridSize = 100;

    public int GridSize => _gridSize;
    public PlaygroundLayer? GroudLayer => _groundLayer;
    public PlaygroundLayer? ObjectsLayer => _objectsLayer;

    /// <summary>The outline of each cell, round its centre.</summary>
    public IReadOnlyList<Vector2> CellReferenceShape { get; internal set; } = [];

    // Ten thousand cells that only tools look at.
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
