namespace Qel.Vo.Common.Data;

/// <summary>Replaces the closed zones of the camp again, after another change of the map.</summary>
public sealed class GameApiUpdate_28 : IGameApiUpdate
{
    public int GameApiVersion => 28;

    public void UpdateMapData(MapData mapData, MapData referenceMapData)
    {
        if (GameLevelManager.IsCamp(mapData.ID)) GameApiUpdateHelper.UpdateClosedZones(mapData, referenceMapData);
    }
}
