namespace Qel.Vo;

/// <summary>Creates the tiles of a level in the look of its biome.</summary>
public sealed class TileFactory
{
    const string ResourcePath = "TileFactory", TileWithMaskPath = "TileWithMask";

    internal IReadOnlyDictionary<Biome, string> _groundVisualDictionary = new Dictionary<Biome, string>();
    Func<GroundTileObject>? _curTileTemplate;
    GroundVisualData? _curVisualData;

    public static TileFactory LoadTileFactory()
    {
        var factory = Store.Find<TileFactory>(ResourcePath) ?? throw new InvalidOperationException($"No tile factory is listed as \"{ResourcePath}\".");
        (factory._curTileTemplate, factory._curVisualData) = (null, null);
        return factory;
    }

    public async Task Initialize(Biome biome)
    {
        if (GameLevelManager.IsCamp()) biome = Biome.Camp;
        if (!Store.Has<GroundTileObject>(TileWithMaskPath)) throw new InvalidOperationException($"Tile for {biome} not found");
        _curTileTemplate = () => Store.New<GroundTileObject>(TileWithMaskPath)!;
        _curVisualData = await Store.FindLater<GroundVisualData>(_groundVisualDictionary[biome]) ?? throw new InvalidOperationException($"Visual data for {biome} not found");
    }

    public GroundTileObject? CreateTileAt(Vector3 worldPosition, SceneObject parent)
    {
        var tile = _curTileTemplate?.Invoke();
        if (tile == null) return null;
        tile.Object.Position = worldPosition;
        tile.SetupVisualData(_curVisualData!);
        parent.Add(tile);
        return tile;
    }
}
