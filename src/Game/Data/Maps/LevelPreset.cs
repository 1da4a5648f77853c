namespace Qel.Vo.Data;

/// <summary>A level as its maker drew it. The current level plays on a copy.</summary>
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

    /// <summary>Whether the map is the player's saved one.</summary>
    public bool IsLoadedData => _isLoadedData;

    public void SetNewData(MapData map) => (_data, _isLoadedData) = (map, true);
}
