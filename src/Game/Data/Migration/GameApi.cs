namespace Qel.Vo.Common.Data;

public static class GameApi
{
    public static int GetCurApiVersion() => 29;

    public static void UpdatePlayerProfile(PlayerProfile profile) { }

    public static void UpdateMapData(MapData mapData, MapData referenceMapData) { }
}
