namespace Qel.Vo.Common.Data;

/// <summary>The camp was drawn anew.</summary>
public sealed class GameApiUpdate_9 : IGameApiUpdate
{
    public int GameApiVersion => 9;

    public void UpdateMapData(MapData mapData, MapData referenceMapData)
    {
        if (GameLevelManager.IsCamp(mapData.ID)) GameApiUpdateHelper.ShuffleCamp(mapData, referenceMapData);
    }
}
