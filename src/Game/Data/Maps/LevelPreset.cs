namespace Qel.Vo.Data;

/// <summary>The original state of a level. The current level uses its own copy, which play changes.</summary>
public sealed class LevelPreset
{
    internal MapData _data = new();
    internal LevelData _levelData = new();
    internal GlobalEnums.TileGridType _gridType;
    internal Biome _levelBiome;
    bool _isLoadedData;

    public MapData MapData => _data;
    public LevelData LevelData => _levelData;
    public GlobalEnums.TileGridType GridType { get => _gridType; set => _gridType = value; }
    public Biome LevelBiome { get => _levelBiome; set => _levelBiome = value; }

    /// <summary>Whether the map comes from the player's save.</summary>
    public bool IsLoadedData => _isLoadedData;

    public void SetNewData(MapData map) => (_data, _isLoadedData) = (map, true);
}
