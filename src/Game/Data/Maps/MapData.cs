/*
 * Holds a level's tiles, decoration layers, objects and drift paths, with the version numbers that
 * GameApi reads to upgrade old saves. The lists start as null and must be set before Initialize,
 * which removes null entries from them. CacheBaseValues then derives the zone ids and the position
 * lookup that GetNeighboursOf needs. Run it again after tiles are replaced or moved, because the
 * derived values don't follow such changes.
 */
namespace Qel.Vo.Data;

/// <summary>The field of one level, either original or as the player left it.</summary>
[Serializable]
public sealed class MapData
{
    static readonly Cell[] _sides = [new(0, 1), new(1, 0), new(-1, 0), new(0, -1)];

    /// <summary>
    /// The legacy step in GameApi.UpdateMapData looks at this only while it is above 0, and the
    /// upgrade sets it back to 0.
    /// </summary>
    public int SaveVersion;
    /// <summary>
    /// Updates with this version or a lower one count as already applied.
    /// </summary>
    public int GameApiVersion;
    public int ID;
    ulong _saveCount;
    List<TileLevelConfig>? _tileLevelConfigs;
    List<TileDataBase>? _decorationLevel01;
    List<TileDataBase>? _decorationLevel02;
    List<TileDataBase>? _decorationLevel03;
    List<TileDataBase>? _decorationLevel04;
    List<TileDataBase>? _decorationLevel05;
    List<TileData>? _tiles;
    List<StaticItemData>? _staticObjects;
    List<DynamicItemData>? _dynamicObjects;
    LevelPathData? _pathLevelData;

    // Both follow from the tiles, but they are part of the save format.
    public IReadOnlyCollection<int>? TileGroups { get; set; }
    public IReadOnlyDictionary<Cell, TileData>? PositionsToTiles { get; set; }

    public ulong SaveCount => _saveCount;
    /// <summary>
    /// The null-forgiving operator only quiets the compiler: the getter still returns null until a
    /// list is set.
    /// </summary>
    public List<TileData> Tiles { get => _tiles!; set => _tiles = value; }
    public List<StaticItemData> StaticObjects { get => _staticObjects!; set => _staticObjects = value; }
    public List<DynamicItemData> DynamicObjects { get => _dynamicObjects!; set => _dynamicObjects = value; }
    public LevelPathData? PathLevelData { get => _pathLevelData; set => _pathLevelData = value; }

    /// <summary>Skips 0 on overflow, because 0 means that the map was never saved.</summary>
    public void IncreaseSavesCounter() => _saveCount = Math.Max(1, unchecked(_saveCount + 1));

    /// <summary>
    /// A layer without a config gets a new default one that is not stored, so changes made to it
    /// are lost.
    /// </summary>
    public TileLevelConfig GetTileLevelConfig(GlobalEnums.TileLevel level) => _tileLevelConfigs?.Find(config => config.Level == level) ?? new();

    public List<TileDataBase>? GetDecorationLevel(GlobalEnums.TileLevel level) => level switch
    {
        GlobalEnums.TileLevel.Level01 => _decorationLevel01,
        GlobalEnums.TileLevel.Level02 => _decorationLevel02,
        GlobalEnums.TileLevel.Level03 => _decorationLevel03,
        GlobalEnums.TileLevel.Level04 => _decorationLevel04,
        GlobalEnums.TileLevel.Level05 => _decorationLevel05,
        _ => null,
    };

    /// <summary>
    /// Ignores a layer outside the five, for which GetDecorationLevel returns null.
    /// </summary>
    public void SetDecorationLevel(GlobalEnums.TileLevel level, List<TileDataBase> list)
    {
        switch (level)
        {
            case GlobalEnums.TileLevel.Level01: _decorationLevel01 = list; break;
            case GlobalEnums.TileLevel.Level02: _decorationLevel02 = list; break;
            case GlobalEnums.TileLevel.Level03: _decorationLevel03 = list; break;
            case GlobalEnums.TileLevel.Level04: _decorationLevel04 = list; break;
            case GlobalEnums.TileLevel.Level05: _decorationLevel05 = list; break;
        }
    }

    /// <summary>
    /// Puts the object in the list for its kind unless it is already there. Problems are logged,
    /// not thrown.
    /// </summary>
    public void AddActor(ActorItemData itemData)
    {
        switch (itemData)
        {
            case null: Log.Error(new ArgumentNullException(nameof(itemData), "Adding actor data null")); break;
            // While the target list is null, the guard fails and the item falls through to the
            // default branch, which logs it.
            case StaticItemData item when _staticObjects != null: Add(_staticObjects, item); break;
            case DynamicItemData item when _dynamicObjects != null: Add(_dynamicObjects, item); break;
            default: Log.Error(new ArgumentException($"Cant add actor of type {itemData.GetType().Name} to MapData")); break;
        }

        static void Add<T>(List<T> list, T item)
        {
            if (!list.Contains(item)) list.Add(item);
        }
    }

    public void SetTiles(List<TileData> list) => _tiles = list;

    /// <summary>
    /// GameLevelManager.SetLevel calls this when a level becomes current. A list that is still null
    /// throws here.
    /// </summary>
    public void Initialize()
    {
        StaticObjects.RemoveAll(item => item == null);
        DynamicObjects.RemoveAll(item => item == null);
        Tiles.RemoveAll(tile => tile == null);
    }

    /// <summary>
    /// Needs tiles without nulls and with unique positions: ToDictionary throws if two tiles share
    /// a cell.
    /// </summary>
    public void CacheBaseValues()
    {
        TileGroups = Tiles.Select(tile => tile.TileGroup).ToHashSet();
        PositionsToTiles = Tiles.ToDictionary(tile => tile.position);
    }

    /// <summary>The existing neighbours above, right, left and below.</summary>
    public IEnumerable<TileDataBase> GetNeighboursOf(Cell cell)
    {
        // The body runs only while the caller enumerates, so a missing PositionsToTiles throws
        // there and not at the call.
        foreach (var step in _sides)
            if (PositionsToTiles!.TryGetValue(cell + step, out var tile)) yield return tile;
    }
}
