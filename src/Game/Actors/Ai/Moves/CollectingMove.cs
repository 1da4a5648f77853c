using Qel.Vo.Components;

namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Moves to a thing that can be harvested.</summary>
public class CollectingMove(ActorAnimal animal, float tileCenterOffset, string actionId) : WorkMove(animal, 0, tileCenterOffset, actionId)
{
    const int HintSpawnDelay = 4;

    // Limits for harvested things: five of a kind are enough for the best merge, while dry land can use more water. The shares of the land keep room free for the
    // player.
    const int EnoughToMerge = 5, EnoughForDryLand = 10, TilesToKeepOne = 6, TilesToLayOne = 4;

    bool _isHintSpawned, _isAllGreen;
    int _lastHintTime;

    // The number of things of one kind from which on birds stop harvesting it.
    int _plenty = int.MaxValue;

    // Whether there is enough of each fruit. Each choice counts a fruit only once, although hundreds of plants may bear it.
    readonly Dictionary<ActorStaticType, bool> _enough = [];

    protected override void Execute()
    {
        if (GetType() == typeof(CollectingMove)) Speed = SpeedOf(GlobalEnums.BehaviourSequence.AutoCollecting);
        base.Execute();
    }

    /// <summary>Fails when the thing was taken, emptied or claimed by other birds in the meantime.</summary>
    protected override void OnCompleted()
    {
        _enough.Clear();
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
        _enough.Clear();
        var isLevel = !GameLevelManager.IsCampOrInGameActivity();
        if (!isLevel && (!_dynamicActor.IsEnoughEnergy || !IsLandThirsty())) return null;
        _isAllGreen = Ground.IsNoLockedTilesAmongOpen();
        if (isLevel && !_isAllGreen) return Choose(IsWorthwhile);
        var land = Ground.GetTilesWithRule(Ground.IsAvailableToAction).Count;
        if (Actors.StaticActors.Count(IsLaid) >= Math.Max(EnoughForDryLand, land / TilesToLayOne)) return null;
        if (!isLevel) _plenty = Math.Max(EnoughForDryLand, land / TilesToKeepOne);
        return Choose(IsWorthwhile);
    }

    protected static float SpeedOf(GlobalEnums.BehaviourSequence sequence) =>
        AnimalBehaviourStorage.Instance.GetParam(sequence, GlobalEnums.BehaviourType.CollectingMove, GlobalEnums.BehaviourParam.Speed);

    static bool IsLandThirsty()
    {
        foreach (var tile in GameLevelManager.CurrentMapData!.Tiles) if (tile.TileType == GlobalEnums.TileType.locked) return true;
        return false;
    }

    static bool IsLaid(ActorStatic thing) => thing.IsAvailableToAction() && thing.OnTapActions.Any(tap => tap is OnTapWater or OnTapResource);

    protected virtual bool IsWorthwhile(ActorStatic? plant) => CollectingActionCheck.IsCollectingPossible(_dynamicActor, plant) && !IsWanted(plant!) && (_plenty == int.MaxValue || !IsThereEnoughOf(plant!));

    // Harvesting would use up things that the player collects for a trip or the trader.
    static bool IsWanted(ActorStatic thing) =>
        thing.StaticData is IActorHp && GameLevelManager.IsCamp() && (IngameActivityTradeManager.IsWanted(thing) || DailyTradeActorManager.IsWanted(thing));

    // Counts the thing that the plant gives most often.
    bool IsThereEnoughOf(ActorStatic plant)
    {
        if (DropConfigStorage.Instance.GetDropsByObjId(GlobalEnums.EventType.harvest, (int)plant.StaticData!.ObjectType) is not [{ StaticDrop: var fruit }, ..]) return false;
        if (!_enough.TryGetValue(fruit, out var isEnough)) _enough[fruit] = isEnough = IsThereEnoughOf(fruit);
        return isEnough;
    }

    bool IsThereEnoughOf(ActorStaticType fruit)
    {
        var row = ActorConfigStorage.Instance.GetStaticObject(fruit);
        // Bricks are counted together with the next larger ones, since both lie about until the player builds.
        var larger = ResourceTools.ConvertObjectTypeToResourceType(fruit) == ResourceType.Stone ? row?.evolve_static : null;
        var missing = row is { CanBeMerged: true } && (_isAllGreen || !row.IsWaterChain) ? EnoughToMerge : _plenty;
        foreach (var thing in Actors.StaticActors) if (thing.StaticData?.ObjectType is { } type && (type == fruit || type == larger) && thing.IsAvailableToAction()) missing--;
        return missing <= 0;
    }

    void AskForSpace()
    {
        if (_isHintSpawned && TimeController.Timestamp - _lastHintTime <= HintSpawnDelay) return;
        (_isHintSpawned, _lastHintTime) = (true, TimeController.Timestamp);
        _dynamicActor.GameplayHints?.ShowStylizedHint("[hint_need_more_space]", AnimalAi.ItemSpawnTransform.WorldPosition, HintStyle.Red);
    }
}
