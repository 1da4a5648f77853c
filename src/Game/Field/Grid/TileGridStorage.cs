namespace Qel.Vo;

/// <summary>The measures of each type of grid.</summary>
[Path("Levels/LevelGrid/TileGridStorage")]
public sealed class TileGridStorage : DataAssetSingleton<TileGridStorage>
{
    // Old maps use the type Default, but are drawn with the same pictures.
    internal Dictionary<GlobalEnums.TileGridType, GridInfo> _tileGridItems = new()
    {
        [GlobalEnums.TileGridType.Default] = GridInfo.Isometric,
        [GlobalEnums.TileGridType.Isometric] = GridInfo.Isometric,
    };

    public GridInfo GetGridInfoByType(GlobalEnums.TileGridType type)
    {
        if (_tileGridItems.TryGetValue(type, out var info)) return info;
        Log.Error($"Can't find gridInfo for {type} use default gridInfo");
        return _tileGridItems[GlobalEnums.TileGridType.Default];
    }

    public GridInfo GetGridInfoByCurrentLevel() => GetGridInfoByType(GameLevelManager.CurLevelInstance?.GridType ?? GlobalEnums.TileGridType.Default);
}
