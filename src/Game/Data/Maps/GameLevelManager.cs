namespace Qel.Vo;

/// <summary>Holds the place that the player is in.</summary>
public static class GameLevelManager
{
    public const int CampLevelID = 0;

    public static LevelPreset? CurLevelInstance { get; set; }
    public static MapData? CurrentMapData => CurLevelInstance?.MapData;
    public static int CurLevelID => CurrentMapData?.ID ?? 0;
    public static Biome CurBiome => IsCamp() ? PlayerProfile.Instance.CampModel.CampBiome : CurLevelInstance?.LevelBiome ?? default;

    /// <summary>The season in which plants and dry things are drawn. It is always summer in the camp, whatever level was played last.</summary>
    public static Biome ShownBiome => IsCamp() ? Biome.Summer : CurBiome;

    /// <summary>Pass a copy of the preset, because play changes its map.</summary>
    public static void SetLevel(LevelPreset? curActiveLevel)
    {
        CurLevelInstance = curActiveLevel;
        CurrentMapData?.Initialize();
    }

    public static void Reset() => CurLevelInstance = null;

    public static bool IsCamp() => CurLevelInstance != null && CurLevelID == CampLevelID;

    public static bool IsCamp(int levelId) => levelId == CampLevelID;

    public static bool IsInGameActivity() => CurLevelInstance != null && GetInGameActivity() != IngameActivityType.None;

    public static bool IsInGameActivity(int levelId) => IngameActivityHelper.LevelToIngameActivityType(levelId) != IngameActivityType.None;

    public static IngameActivityType GetInGameActivity() => IngameActivityHelper.LevelToIngameActivityType(CurLevelID);

    public static bool IsCampOrInGameActivity() => IsCamp() || IsInGameActivity();

    public static bool IsCampOrInGameActivity(int levelId) => IsCamp(levelId) || IsInGameActivity(levelId);

    public static IngameActivityItem? GetCurrentIngameActivityItem() => IsInGameActivity() ? PlayerProfile.Instance.IngameActivityModel.CurrentIngameActivity : null;

    public static PlayerLevelData? GetPlayerLevelData() => PlayerProfile.Instance.LevelsModel.GetLevelData(CurLevelID);

    public static BirdPointModel? GetActiveBirdpowerModel() => IsCamp() ? PlayerProfile.Instance.CampModel.BirdPointModel : GetCurrentIngameActivityItem()?.BirdPointModel;
}
