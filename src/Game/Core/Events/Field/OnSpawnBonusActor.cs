namespace Qel.Vo;

/// <summary>A merge has produced an extra object.</summary>
public sealed class OnSpawnBonusActor(Vector3 worldSpawnPos) : EventBase
{
    public Vector3 WorldSpawnPos { get; } = worldSpawnPos;
}
