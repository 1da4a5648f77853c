namespace Qel.Vo.Common.Data;

/// <summary>Replaces one zone of the camp, whose map has changed.</summary>
public sealed class GameApiUpdate_24 : IGameApiUpdate
{
    public int GameApiVersion => 24;

    const int Zone = 202;

    public void UpdateMapData(MapData mapData, MapData referenceMapData)
    {
        if (GameLevelManager.IsCamp(mapData.ID) && mapData.Tiles.Exists(tile => tile.TileGroup == Zone)) GameApiUpdateHelper.UpdateTargetZone(mapData, referenceMapData, Zone);
    }
}
