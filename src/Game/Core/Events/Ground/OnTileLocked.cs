namespace Qel.Events;

public sealed class OnTileLocked : EventBase
{
    public TileData Tile { get; set; } = null!;
}
