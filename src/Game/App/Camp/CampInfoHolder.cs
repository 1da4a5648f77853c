namespace Qel.Vo;

/// <summary>Keeps the camp's map at hand for whoever is elsewhere.</summary>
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
