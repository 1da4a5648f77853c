namespace Qel.Vo.Common.Data;

/// <summary>Sets the save counter of maps that are older than the counter.</summary>
public sealed class GameApiUpdate_8 : IGameApiUpdate
{
    public int GameApiVersion => 8;

    public void UpdateMapData(MapData mapData, MapData referenceMapData)
    {
        if (mapData.SaveCount == 0) mapData.IncreaseSavesCounter();
    }
}
