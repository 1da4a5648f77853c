namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>To something that can be harvested.</summary>
public class CollectingMove(ActorAnimal animal, float tileCenterOffset, string actionId) : WorkMove(animal, 0, tileCenterOffset, actionId)
{
    const int HintSpawnDelay = 4;

    bool _isHintSpawned;
    int _lastHintTime;

    protected override void Execute()
    {
        if (GetType() == typeof(CollectingMove)) Speed = SpeedOf(GlobalEnums.BehaviourSequence.AutoCollecting);
        base.Execute();
    }

    /// <summary>It may have been taken, emptied or claimed by others on the way.</summary>
    protected override void OnCompleted()
    {
        if (CollectingActionCheck.IsCollectingPossible(_dynamicActor, Actors.GetStaticActorAt(_nextTargetTile!.position))) base.OnCompleted();
        else Stop();
    }

    protected override TileData? GetNextTargetTile()
    {
        if (!Ground.HasFreeAliveTiles())
        {
            AskForSpace();
            return null;
        }
        _isHintSpawned = false;
        if (GameLevelManager.IsCampOrInGameActivity() && (!_dynamicActor.IsEnoughEnergy || !IsLandThirsty())) return null;
        return Choose(actor => CollectingActionCheck.IsCollectingPossible(_dynamicActor, actor));
    }

    protected static float SpeedOf(GlobalEnums.BehaviourSequence sequence) =>
        AnimalBehaviourStorage.Instance.GetParam(sequence, GlobalEnums.BehaviourType.CollectingMove, GlobalEnums.BehaviourParam.Speed);

    static bool IsLandThirsty()
    {
        foreach (var tile in GameLevelManager.CurrentMapData!.Tiles) if (tile.TileType == GlobalEnums.TileType.locked) return true;
        return false;
    }

    void AskForSpace()
    {
        if (_isHintSpawned && TimeController.Timestamp - _lastHintTime <= HintSpawnDelay) return;
        (_isHintSpawned, _lastHintTime) = (true, TimeController.Timestamp);
        _dynamicActor.GameplayHints?.ShowStylizedHint("[hint_need_more_space]", AnimalAi.ItemSpawnTransform.WorldPosition, HintStyle.Red);
    }
}
