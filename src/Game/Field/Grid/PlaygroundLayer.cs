namespace Qel.Vo;

/// <summary>What stands on each cell of the field.</summary>
public abstract class PlaygroundLayer : Component
{
    readonly Dictionary<Cell, Component> _layer = [];

    public ICellConverter CellConverter { get; private set; } = null!;

    public void Configurate(ICellConverter cellConverter) => CellConverter = cellConverter;

    public bool AddTile(Cell cell, Component part)
    {
        if (!IsPositionFreeForAdding(cell, part)) return false;
        _layer[cell] = part;
        return true;
    }

    public void RemoveAt(Cell cell, Component target)
    {
        if (_layer.TryGetValue(cell, out var part) && (part == target || !part.IsAlive())) _layer.Remove(cell);
    }

    public Component? GetTileAt(Cell cell) => _layer.GetValueOrDefault(cell);

    public T? GetTileAt<T>(Cell cell) where T : Component => GetTileAt(cell) as T;

    public bool Contains(Cell cell) => _layer.ContainsKey(cell);

    public bool IsPositionFreeForAdding(Cell cell, Component objectToAdd) =>
        !_layer.TryGetValue(cell, out var part) || part == objectToAdd || !part.IsAlive();
}
