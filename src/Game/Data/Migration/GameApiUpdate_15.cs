namespace Qel.Vo.Common.Data;

/// <summary>Merges two types of puddle into one.</summary>
public sealed class GameApiUpdate_15 : IGameApiUpdate
{
    public int GameApiVersion => 15;

    public void UpdateMapData(MapData mapData, MapData referenceMapData)
    {
        GameApiUpdateHelper.Renew(mapData, type => type == ActorStaticType.Puddle_1_2 ? ActorStaticType.Puddle_2 : null);
    }
}
