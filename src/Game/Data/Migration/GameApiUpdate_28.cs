namespace Qel.Vo.Common.Data;

/// <summary>And once more.</summary>
public sealed class GameApiUpdate_28 : IGameApiUpdate
{
    public int GameApiVersion => 28;

    public void UpdateMapData(MapData mapData, MapData referenceMapData)
    {
        if (GameLevelManager.IsCamp(mapData.ID)) GameApiUpdateHelper.UpdateClosedZones(mapData, referenceMapData);
    }
}
