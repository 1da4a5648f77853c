namespace Qel.Vo.Common.Data;

/// <summary>Recreates some dragon trees, because their records have new fields.</summary>
public sealed class GameApiUpdate_25 : IGameApiUpdate
{
    public int GameApiVersion => 25;

    public void UpdatePlayerProfile(PlayerProfile profile) => GameApiUpdateHelper.UpdateUncollected(profile, GameApiUpdateHelper.DragonTrees);

    public void UpdateMapData(MapData mapData, MapData referenceMapData) => GameApiUpdateHelper.UpdateStaticActorDatas(mapData, GameApiUpdateHelper.DragonTrees);
}
