namespace Qel.Vo.Data;

/// <summary>The objects that drift over a level: their type, number, timing and paths.</summary>
[Serializable]
public sealed class LevelPathData
{
    ActorDynamicType _actorType;
    public int TotalCount;
    public float DelayMin = 60;
    public float StartDelayMin = 60;
    public float DelayMax = 70;
    public float StartDelayMax = 70;
    public int PerSpawnMin = 1;
    public int PerSpawnMax = 3;
    public float Speed = .1f;
    public List<LevelPath>? LevelPaths;
    bool _isInitialSpawned;

    public ActorDynamicType ActorType { get => _actorType; set => _actorType = value; }

    public void Configurate(PlayerLevelData playerLevelData) => _isInitialSpawned = playerLevelData.IsWisited;

    public float GetSpawnRandomTime() => _isInitialSpawned ? Chance.Between(DelayMin, DelayMax) : Chance.Between(StartDelayMin, StartDelayMax);

    /// <summary>Counts down in levels only. In the camp and on trips, the number is unlimited.</summary>
    public void DecrementSpawnCount()
    {
        _isInitialSpawned = true;
        if (!GameLevelManager.IsCampOrInGameActivity()) TotalCount--;
    }
}
