namespace Qel.Vo.Data;

/// <summary>Writes objects to save files and reads them.</summary>
public interface IBinarySaver
{
    bool TrySaveData(object data, string path);

    T? LoadData<T>(string path) where T : class;
}

public sealed class BinarySaverFile : IBinarySaver
{
    public bool TrySaveData(object data, string path)
    {
        try
        {
            using var file = new FileStream(path, FileMode.Create);
            file.Write(SavedGraphWriter.Write(data));
            file.Flush(flushToDisk: true);
            return true;
        }
        catch (Exception ex)
        {
            Log.Error(ex);
            return false;
        }
    }

    public T? LoadData<T>(string path) where T : class
    {
        var bytes = File.ReadAllBytes(path);
        object read;
        try { read = SavedGraphReader.Read(bytes); }
        catch (Exception ex)
        {
            Log.Error(ex);
            return null;
        }
        return (T)read;
    }
}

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
        lock (_syncObject)
        {
            mapData.SaveVersion = ApplicationWrapper.VersionStringToNumber(ApplicationWrapper.VersionString);
            mapData.GameApiVersion = GameApi.GetCurApiVersion();
            LogCategory.Info("Level save start", LogCategory.Category.Saving);
            if (_binarySaver.TrySaveData(mapData, temporary)) File.Move(temporary, target, overwrite: true);
            LogCategory.Info("Level save end", LogCategory.Category.Saving);
        }
    }
}
