namespace Qel.Vo.Events.Game;

public sealed class OnHealEvent : EventBase
{
    public TileData TileData { get; set; } = null!;
    public bool IsFullHeal { get; set; }
    public bool IsHealedByWater { get; set; }
    public GlobalEnums.TileType PreviousTileType { get; set; }
    public int HealCount { get; set; }
}
