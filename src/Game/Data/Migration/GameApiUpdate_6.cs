namespace Qel.Vo.Common.Data;

/// <summary>Recreates small stones, because their records have new fields.</summary>
public sealed class GameApiUpdate_6 : IGameApiUpdate
{
    public int GameApiVersion => 6;

    static readonly ActorStaticType[] _stones = [ActorStaticType.Stone_1];

    public void UpdatePlayerProfile(PlayerProfile profile) => GameApiUpdateHelper.UpdateUncollected(profile, _stones);

    public void UpdateMapData(MapData mapData, MapData referenceMapData) => GameApiUpdateHelper.UpdateStaticActorDatas(mapData, _stones);
}
