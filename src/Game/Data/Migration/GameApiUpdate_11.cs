namespace Qel.Vo.Common.Data;

/// <summary>Grills changed again, but for the seventh.</summary>
public sealed class GameApiUpdate_11 : IGameApiUpdate
{
    public int GameApiVersion => 11;

    static readonly ActorStaticType[] _grills = [.. GameApiUpdateHelper.Grills.Where(type => type != ActorStaticType.BBQ_grill_7)];

    public void UpdateMapData(MapData mapData, MapData referenceMapData) => GameApiUpdateHelper.UpdateStaticActorDatas(mapData, _grills);
}
