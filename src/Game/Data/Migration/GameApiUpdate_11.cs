namespace Qel.Vo.Common.Data;

/// <summary>Recreates all grills except the seventh, because their records changed again.</summary>
public sealed class GameApiUpdate_11 : IGameApiUpdate
{
    public int GameApiVersion => 11;

    static readonly ActorStaticType[] _grills = [.. GameApiUpdateHelper.Grills.Where(type => type != ActorStaticType.BBQ_grill_7)];

    public void UpdateMapData(MapData mapData, MapData referenceMapData) => GameApiUpdateHelper.UpdateStaticActorDatas(mapData, _grills);
}
