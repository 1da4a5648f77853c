namespace Qel.Vo.Events;

public sealed class TileUncloudedEvent(TileDataBase tileData) : EventBase
{
    public TileDataBase TileData { get; } = tileData;
}
