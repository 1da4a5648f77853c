namespace Qel.Vo.Common.Data;

/// <summary>Moves the player's objects to a new map of the camp.</summary>
public sealed class GameApiUpdate_9 : IGameApiUpdate
{
    public int GameApiVersion => 9;

    public void UpdateMapData(MapData mapData, MapData referenceMapData)
    {
        if (GameLevelManager.IsCamp(mapData.ID)) GameApiUpdateHelper.ShuffleCamp(mapData, referenceMapData);
    }
}
