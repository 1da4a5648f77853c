namespace Qel.Vo;

/// <summary>Sent when land in the camp or on a trip was healed.</summary>
public sealed class AnalyticCampHealEvent(MapData map) : AnalyticEventBase("camp_healed_land")
{
    public override Dictionary<string, object> GetParams() => base.GetParams().With("number", map.Tiles.Count(tile => tile.IsAlive())).AddCampProgress().AddSpotParams(withProgress: true);
}
