namespace Qel.Vo.Common.Data;

/// <summary>Fruit saves more than it did.</summary>
public sealed class GameApiUpdate_5 : IGameApiUpdate
{
    public int GameApiVersion => 5;

    public void UpdatePlayerProfile(PlayerProfile profile) => GameApiUpdateHelper.UpdateUncollected(profile, GameApiUpdateHelper.Fruit);

    public void UpdateMapData(MapData mapData, MapData referenceMapData) => GameApiUpdateHelper.UpdateStaticActorDatas(mapData, GameApiUpdateHelper.Fruit);
}
