namespace Qel.Vo.Common.Data;

/// <summary>Heals the land of zones that are now alive from the beginning.</summary>
public sealed class GameApiUpdate_23 : IGameApiUpdate
{
    public int GameApiVersion => 23;

    public void UpdateMapData(MapData mapData, MapData referenceMapData)
    {
        foreach (var tile in mapData.Tiles.Where(tile => tile.TileGroup is 100 or 101 or 103 or 104 or 105)) tile.HealAbsolute();
    }
}
