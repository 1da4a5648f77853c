namespace Qel.Vo.Common.Data;

/// <summary>A map that was saved before saves were counted was saved once.</summary>
public sealed class GameApiUpdate_8 : IGameApiUpdate
{
    public int GameApiVersion => 8;

    public void UpdateMapData(MapData mapData, MapData referenceMapData)
    {
        if (mapData.SaveCount == 0) mapData.IncreaseSavesCounter();
    }
}
