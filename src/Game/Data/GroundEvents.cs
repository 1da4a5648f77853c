namespace Qel.Vo.Events
{
    public sealed class OnLevelLoaded(int id) : EventBase
    {
        public int ID { get; } = id;
    }

    public sealed class AreaActorGivenEvent : EventBase;
}

namespace Qel.Vo.Events.Game
{
    public sealed class OnHealEvent : EventBase
    {
        public TileData TileData { get; set; } = null!;
        public bool IsFullHeal { get; set; }
        public bool IsHealedByWater { get; set; }
        public GlobalEnums.TileType PreviousTileType { get; set; }
        public int HealCount { get; set; }
    }
}

namespace Qel.Events
{
    public sealed class OnTileLocked : EventBase
    {
        public TileData Tile { get; set; } = null!;
    }

    public sealed class TileReadyToActionEvent(TileData tile) : EventBase
    {
        public TileData Tile { get; } = tile;
    }
}
