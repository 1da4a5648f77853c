/*
 * Brings old profiles and maps up to the current save format. Each first gets the legacy step if
 * its application version is old enough, then the listed updates whose version is above its own,
 * in list order. The last entry defines the current version, which LevelBinarySaveManager also
 * stamps on the maps it saves.
 */
namespace Qel.Vo.Common.Data;

/// <summary>The version of the save format, and the updates from all older versions.</summary>
public static class GameApi
{
    static readonly LevelUpdate_1_1_34 _legacyUpdate = new();
    /// <summary>
    /// Keep this in ascending order of version, with new updates at the end. An entry placed after
    /// a higher one would be skipped, because the save's version has already passed it.
    /// </summary>
    static readonly List<IGameApiUpdate> _updates =
    [
        new GameApiUpdate_3(), new GameApiUpdate_5(), new GameApiUpdate_6(), new GameApiUpdate_7(), new GameApiUpdate_8(), new GameApiUpdate_9(),
        new GameApiUpdate_10(), new GameApiUpdate_11(), new GameApiUpdate_12(), new GameApiUpdate_14(), new GameApiUpdate_15(), new GameApiUpdate_16(),
        new GameApiUpdate_17(), new GameApiUpdate_18(), new GameApiUpdate_19(), new GameApiUpdate_20(), new GameApiUpdate_22(), new GameApiUpdate_23(),
        new GameApiUpdate_24(), new GameApiUpdate_25(), new GameApiUpdate_26(), new GameApiUpdate_27(), new GameApiUpdate_28(), new GameApiUpdate_29(),
    ];

    internal static IReadOnlyList<IGameApiUpdate> Updates => _updates;

    static int LegacyVersion => ApplicationWrapper.VersionStringToNumber(_legacyUpdate.Version);

    public static int GetCurApiVersion() => _updates[^1].GameApiVersion;

    public static void UpdatePlayerProfile(PlayerProfile profile)
    {
        // Runs before the list, and relies on ApplicationVersion, which is overwritten only at the
        // end.
        if (profile.ApplicationVersion < LegacyVersion) _legacyUpdate.UpdatePlayerProfile(profile);
        foreach (var update in _updates)
        {
            if (profile.GameApiVersion >= update.GameApiVersion) continue;
            update.UpdatePlayerProfile(profile);
            // Advancing after each step means that, if a later update throws, a new call on the
            // same profile doesn't repeat the finished ones.
            profile.GameApiVersion = update.GameApiVersion;
        }
        profile.GameApiVersion = GetCurApiVersion();
        profile.ApplicationVersion = ApplicationWrapper.VersionStringToNumber(ApplicationWrapper.VersionString);
    }

    public static void UpdateMapData(MapData mapData, MapData referenceMapData)
    {
        // A SaveVersion of 0 skips the legacy step.
        if (mapData.SaveVersion > 0 && mapData.SaveVersion < LegacyVersion) _legacyUpdate.UpdateMapData(mapData, referenceMapData);
        foreach (var update in _updates)
        {
            if (mapData.GameApiVersion >= update.GameApiVersion) continue;
            update.UpdateMapData(mapData, referenceMapData);
            mapData.GameApiVersion = update.GameApiVersion;
        }
        // Marks the map as past the legacy step until SaveLevel stamps a real version again.
        mapData.SaveVersion = 0;
        mapData.GameApiVersion = GetCurApiVersion();
    }
}
