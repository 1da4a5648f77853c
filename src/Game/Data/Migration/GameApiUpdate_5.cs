namespace Qel.Vo.Common.Data;

/// <summary>Recreates fruit, because its records have new fields.</summary>
public sealed class GameApiUpdate_5 : IGameApiUpdate
{
    public int GameApiVersion => 5;

    public void UpdatePlayerProfile(PlayerProfile profile) => GameApiUpdateHelper.UpdateUncollected(profile, GameApiUpdateHelper.Fruit);

    public void UpdateMapData(MapData mapData, MapData referenceMapData) => GameApiUpdateHelper.UpdateStaticActorDatas(mapData, GameApiUpdateHelper.Fruit);
}
