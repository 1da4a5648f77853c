namespace Game.Client.Gameplay.GameplayContext.Camp;

public sealed class TileMistedEvent(TileDataBase tileData) : EventBase
{
    public TileDataBase TileData { get; } = tileData ?? throw new ArgumentNullException(nameof(tileData));
}
