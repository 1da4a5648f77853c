namespace Qel.Vo;

/// <summary>A merge has given something on top.</summary>
public sealed class OnSpawnBonusActor(Vector3 worldSpawnPos) : EventBase
{
    public Vector3 WorldSpawnPos { get; } = worldSpawnPos;
}
