namespace Qel.Vo.Data;

/// <summary>One level's field, as drawn by its maker or as the player left it.</summary>
[Serializable]
public sealed class MapData
{
    public int SaveVersion;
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

    // Both can be worked out from the tiles, and are saved all the same.
    public IReadOnlyCollection<int>? TileGroups { get; set; }
    public IReadOnlyDictionary<Cell, TileData>? PositionsToTiles { get; set; }

    public ulong SaveCount => _saveCount;
    public List<TileData> Tiles { get => _tiles!; set => _tiles = value; }
    public List<StaticItemData> StaticObjects { get => _staticObjects!; set => _staticObjects = value; }
    public List<DynamicItemData> DynamicObjects { get => _dynamicObjects!; set => _dynamicObjects = value; }
    public LevelPathData? PathLevelData { get => _pathLevelData; set => _pathLevelData = value; }

    public void IncreaseSavesCounter() { }

    public TileLevelConfig GetTileLevelConfig(GlobalEnums.TileLevel level) => new();

    public List<TileDataBase>? GetDecorationLevel(GlobalEnums.TileLevel level) => default;

    public void SetDecorationLevel(GlobalEnums.TileLevel level, List<TileDataBase> list) { }

    public void AddActor(ActorItemData itemData) { }

    public void SetTiles(List<TileData> list) => _tiles = list;

    public void Initialize() { }

    public void CacheBaseValues() { }

    public IEnumerable<TileDataBase> GetNeighboursOf(Cell cell) => [];
}
