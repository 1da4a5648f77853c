namespace Qel.Vo;

/// <summary>What stands on each cell of the field.</summary>
public abstract class PlaygroundLayer : Component
{
    public ICellConverter CellConverter { get; private set; } = null!;

    public void Configurate(ICellConverter cellConverter) => CellConverter = cellConverter;

    public bool AddTile(Cell cell, Component part) => default;

    public void RemoveAt(Cell cell, Component target) { }

    public Component? GetTileAt(Cell cell) => default;

    public T? GetTileAt<T>(Cell cell) where T : Component => GetTileAt(cell) as T;

    public bool Contains(Cell cell) => default;

    public bool IsPositionFreeForAdding(Cell cell, Component objectToAdd) => default;
}
