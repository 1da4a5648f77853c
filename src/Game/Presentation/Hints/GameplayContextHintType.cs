namespace Qel.Vo;

/// <summary>The subject of a hint. Each has its own look.</summary>
public enum GameplayContextHintType
{
    Score,
    ResourceCount,
    Common,
    MergeX5,
    MergeWithBonus,
    AnimalSpawn,
}
