namespace Qel.Vo.Events.Game;

public sealed class BirdPowerTextEffectEvent(Vector3 position, int value) : EventBase
{
    public Vector3 Position { get; } = position;
    public int Value { get; } = value;
}
