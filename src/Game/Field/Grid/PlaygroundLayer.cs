namespace Qel.Vo;

/// <summary>Stores the object on each cell of the field. The cell of a destroyed object counts as free.</summary>
public abstract class PlaygroundLayer : Component
{
    const LogCategory.Category Category = LogCategory.Category.PlaygroundLayer;

    Dictionary<Cell, Component> _layer = [];

    internal IReadOnlyDictionary<Cell, Component> Occupants => _layer;

    public ICellConverter CellConverter { get; private set; } = null!;

    public void Configurate(ICellConverter cellConverter) => CellConverter = cellConverter;

    public bool AddTile(Cell cell, Component? part)
    {
        Note("[Tile][AddTile] Try add", part, cell);
        if (!part.IsAlive()) return Refuse("[Tile][AddTile] adding object is null ");
        var there = GetTileAt(cell);
        if (there == part) return !Refuse($"[Tile][AddTile] Trying to add object that already on the position, {part} at pos {cell}");
        if (there.IsAlive()) return Refuse($"[Tile][AddTile] Already has object on it, {there} at pos {cell}");
        Note("[Tile][AddTile] Add confirmed", part, cell);
        _layer[cell] = part;
        return true;
    }

    public void RemoveAt(Cell cell, Component target)
    {
        Note("[Tile][RemoveAt]", target, cell);
        if (!_layer.TryGetValue(cell, out var part) || part != target && part.IsAlive()) return;
        Note("[Tile][RemoveAt] Remove confirmed", target, cell);
        _layer.Remove(cell);
    }

    /// <summary>Can return a destroyed object while its cell has not been freed.</summary>
    public Component? GetTileAt(Cell cell) => _layer.GetValueOrDefault(cell);

    public T? GetTileAt<T>(Cell cell) where T : Component => GetTileAt(cell) as T;

    public bool Contains(Cell cell) => _layer.ContainsKey(cell);

    public bool IsPositionFreeForAdding(Cell cell, Component objectToAdd) =>
        !_layer.TryGetValue(cell, out var part) || part == objectToAdd || !part.IsAlive();

    /// <summary>Empties the layer and, if asked to, also destroys its objects.</summary>
    public void ClearLayer(bool destroyObjects)
    {
        _layer = [];
        if (!destroyObjects) return;
        for (var i = Object.Children.Length - 1; i >= 0; i--) Object.Children[i].Destroy();
    }

    public T SpawnIn<T>(Func<T> template, Vector3 worldPosition) where T : Component
    {
        var copy = template();
        copy.Object.Position = worldPosition - Object.WorldPosition;
        Object.Add(copy);
        return copy;
    }

    static bool Refuse(string why)
    {
        Log.Error(new InvalidOperationException(why));
        return false;
    }

    // Builds the text only when the log is on, since a level adds more than a thousand objects at once.
    static void Note(string what, Component? part, Cell cell)
    {
        if (!LogCategory.IsLogDisabled(Category)) LogCategory.Info($"{what} {part} at pos {cell}", Category);
    }
}
