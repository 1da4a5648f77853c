namespace Qel.Vo;

/// <summary>What a hint is about; each has its own look.</summary>
public enum GameplayContextHintType
{
    Score,
    ResourceCount,
    Common,
    MergeX5,
    MergeWithBonus,
    AnimalSpawn,
}
