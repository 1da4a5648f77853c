namespace Qel.Vo.Common.Data;

/// <summary>Recreates grills, because their records have new fields.</summary>
public sealed class GameApiUpdate_7 : IGameApiUpdate
{
    public int GameApiVersion => 7;

    public void UpdatePlayerProfile(PlayerProfile profile) => GameApiUpdateHelper.UpdateUncollected(profile, GameApiUpdateHelper.Grills);

    public void UpdateMapData(MapData mapData, MapData referenceMapData) => GameApiUpdateHelper.UpdateStaticActorDatas(mapData, GameApiUpdateHelper.Grills);
}
