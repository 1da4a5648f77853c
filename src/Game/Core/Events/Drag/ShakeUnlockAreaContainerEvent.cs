namespace Qel.Vo.Events.Game;

public sealed class ShakeUnlockAreaContainerEvent(int tileGroup) : EventBase
{
    public int TileGroup { get; } = tileGroup;
}
