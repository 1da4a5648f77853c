namespace Qel.Vo;

/// <summary>Land came alive in the camp or on a trip.</summary>
public sealed class AnalyticCampHealEvent(MapData map) : AnalyticEventBase("camp_healed_land")
{
    public override Dictionary<string, object> GetParams() => new() { ["number"] = map.Tiles.Count(tile => tile.IsAlive()) };
}
