namespace Qel.Events;

public sealed class TileReadyToActionEvent(TileData tile) : EventBase
{
    public TileData Tile { get; } = tile;
}
