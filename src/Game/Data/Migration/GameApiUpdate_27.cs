namespace Qel.Vo.Common.Data;

/// <summary>Replaces the closed zones of the camp, whose map has changed.</summary>
public sealed class GameApiUpdate_27 : IGameApiUpdate
{
    public int GameApiVersion => 27;

    public void UpdateMapData(MapData mapData, MapData referenceMapData)
    {
        if (GameLevelManager.IsCamp(mapData.ID)) GameApiUpdateHelper.UpdateClosedZones(mapData, referenceMapData);
    }
}
