/*
 * Reads and writes one MapData file per level, named by the level id, under LevelSavePath. Init
 * must run before loading or saving, because it points that path at the folder below the
 * application's data path. A save goes to a temporary file first and replaces the real one only
 * when writing succeeded.
 */
namespace Qel.Vo.Data;

/// <summary>Stores each level in its own file, as the oldest versions did.</summary>
public static class LevelBinarySaveManager
{
    public const string LevelProgressFolder = "LevelsInProgress";
    public const string LevelFilePattern = "level{0}.sav";

    static readonly Lock _syncObject = new();
    static IBinarySaver _binarySaver = new BinarySaverFile();

    public static string LevelSavePath { get; set; } = "";

    public static void Init()
    {
        _binarySaver = new BinarySaverFile();
        LevelSavePath = Path.Combine(ApplicationWrapper.DataPath, LevelProgressFolder);
    }

    /// <summary>
    /// The invariant culture keeps names independent of the device's language: level 12 gives
    /// level12.sav.
    /// </summary>
    public static string GetLevelFileName(int levelId) => string.Format(CultureInfo.InvariantCulture, LevelFilePattern, levelId);

    public static string GetFileFullPath(int levelId) => Path.Combine(LevelSavePath, GetLevelFileName(levelId));

    public static MapData? GetLevelInProgress(int levelId) =>
        File.Exists(GetFileFullPath(levelId)) ? _binarySaver.LoadData<MapData>(GetFileFullPath(levelId)) : null;

    public static MapData? GetCampLevel() => GetLevelInProgress(0);

    public static byte[]? GetLevelBinaryFile(int levelId) => File.Exists(GetFileFullPath(levelId)) ? File.ReadAllBytes(GetFileFullPath(levelId)) : null;

    public static void ClearSaveData(int levelId)
    {
        if (File.Exists(GetFileFullPath(levelId))) File.Delete(GetFileFullPath(levelId));
    }

    public static void SaveLevel(MapData mapData)
    {
        var target = GetFileFullPath(mapData.ID);
        var temporary = Path.ChangeExtension(target, ".tmp");
        Directory.CreateDirectory(LevelSavePath);
        // Lets one save run at a time, because two saves of the same level would write the same
        // temporary file.
        lock (_syncObject)
        {
            // Stamps the map object itself, so that GameApi.UpdateMapData can later tell which
            // updates it already has.
            mapData.SaveVersion = ApplicationWrapper.VersionStringToNumber(ApplicationWrapper.VersionString);
            mapData.GameApiVersion = GameApi.GetCurApiVersion();
            LogCategory.Info("Level save start", LogCategory.Category.Saving);
            // If writing fails, the move is skipped and the previous save stays in place.
            if (_binarySaver.TrySaveData(mapData, temporary)) File.Move(temporary, target, overwrite: true);
            LogCategory.Info("Level save end", LogCategory.Category.Saving);
        }
    }
}
