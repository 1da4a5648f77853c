namespace Qel.Vo.Common.Data;

/// <summary>Switches the camp and the trips to the isometric grid.</summary>
public sealed class GameApiUpdate_20 : IGameApiUpdate
{
    public int GameApiVersion => 20;

    public void UpdateMapData(MapData mapData, MapData referenceMapData)
    {
        if (GameLevelManager.IsCampOrInGameActivity()) GameLevelManager.CurLevelInstance!.GridType = GlobalEnums.TileGridType.Isometric;
    }
}
