namespace Qel.Vo;

/// <summary>Holds the camp's map for code that needs it in other places.</summary>
public sealed class CampInfoHolder
{
    static CampInfoHolder? _instance;

    MapData? _campMapData;

    public CampInfoHolder() => _instance = this;

    public static MapData? CampMapData => _instance?._campMapData;

    public async Task PreloadCamp()
    {
        _campMapData = PlayerProfile.Instance.LevelsModel.IsLevelDataExist(GameLevelManager.CampLevelID)
            ? await RemoteSaveManager.Instance!.LoadLevel(GameLevelManager.CampLevelID)
            : null;
        _campMapData?.CacheBaseValues();
    }
}
