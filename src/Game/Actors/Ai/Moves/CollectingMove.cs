namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>To something that can be harvested.</summary>
public class CollectingMove(ActorAnimal animal, float tileCenterOffset, string actionId) : WorkMove(animal, 0, tileCenterOffset, actionId)
{
    const int HintSpawnDelay = 4;

    // Five merge best. What dry land can use, now or later, may lie on one in so many tiles.
    const int EnoughToMerge = 5, EnoughForDryLand = 10, TilesToKeepOne = 6;

    bool _isHintSpawned, _isAllGreen;
    int _lastHintTime;

    // More of a kind would soon cover the whole field. Who is sent doesn't mind.
    int _plenty = int.MaxValue;

    protected override void Execute()
    {
        if (GetType() == typeof(CollectingMove)) Speed = SpeedOf(GlobalEnums.BehaviourSequence.AutoCollecting);
        base.Execute();
    }

    /// <summary>It may have been taken, emptied or claimed by others on the way.</summary>
    protected override void OnCompleted()
    {
        if (IsWorthwhile(Actors.GetStaticActorAt(_nextTargetTile!.position))) base.OnCompleted();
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
        if (!GameLevelManager.IsCampOrInGameActivity()) return Choose(IsWorthwhile);
        if (!_dynamicActor.IsEnoughEnergy || !IsLandThirsty()) return null;
        (_isAllGreen, _plenty) = (Ground.IsNoLockedTilesAmongOpen(), Math.Max(EnoughForDryLand, Ground.GetTilesWithRule(Ground.IsAvailableToAction).Count / TilesToKeepOne));
        return Choose(IsWorthwhile);
    }

    protected static float SpeedOf(GlobalEnums.BehaviourSequence sequence) =>
        AnimalBehaviourStorage.Instance.GetParam(sequence, GlobalEnums.BehaviourType.CollectingMove, GlobalEnums.BehaviourParam.Speed);

    static bool IsLandThirsty()
    {
        foreach (var tile in GameLevelManager.CurrentMapData!.Tiles) if (tile.TileType == GlobalEnums.TileType.locked) return true;
        return false;
    }

    bool IsWorthwhile(ActorStatic? plant) => CollectingActionCheck.IsCollectingPossible(_dynamicActor, plant) && (_plenty == int.MaxValue || !IsThereEnoughOf(plant!));

    // Of what it mostly gives.
    bool IsThereEnoughOf(ActorStatic plant)
    {
        if (DropConfigStorage.Instance.GetDropsByObjId(GlobalEnums.EventType.harvest, (int)plant.StaticData!.ObjectType) is not [{ StaticDrop: var fruit }, ..]) return false;
        var missing = _isAllGreen && ActorConfigStorage.Instance.GetStaticObject(fruit) is { CanBeMerged: true } ? EnoughToMerge : _plenty;
        foreach (var thing in Actors.StaticActors) if (thing.StaticData?.ObjectType == fruit && thing.IsAvailableToAction()) missing--;
        return missing <= 0;
    }

    void AskForSpace()
    {
        if (_isHintSpawned && TimeController.Timestamp - _lastHintTime <= HintSpawnDelay) return;
        (_isHintSpawned, _lastHintTime) = (true, TimeController.Timestamp);
        _dynamicActor.GameplayHints?.ShowStylizedHint("[hint_need_more_space]", AnimalAi.ItemSpawnTransform.WorldPosition, HintStyle.Red);
    }
}
