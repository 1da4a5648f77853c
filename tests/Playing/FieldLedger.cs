using System.Numerics;
using Engine;
using Qel.Events;
using Qel.Utils;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Configs;
using Qel.Vo.Data;
using Qel.Vo.Events;
using Qel.Vo.Events.Game;
using Qel.Vo.UI;

namespace Playing;

/// <summary>Follows everything on a field. Each thing must stay until it is used, and each merge must give what it has promised.</summary>
public sealed class FieldLedger : IDisposable
{
    static readonly ResourceType[] _money = [ResourceType.Coin, ResourceType.Stone, ResourceType.Crystal];
    static readonly ResourceType[] _purses = [.. _money, ResourceType.CampExp, ResourceType.MadagascarCoin, ResourceType.MadagascarStone, ResourceType.AtlantisCoin, ResourceType.AtlantisStone];

    readonly HashSet<ActorItemData> _owned = new(ReferenceEqualityComparer.Instance);
    readonly Dictionary<Cell, ActorItemData> _gone = [];
    readonly HashSet<TileData> _closed = [.. Map.Tiles.Where(IsLocked)];
    readonly HashSet<Actor> _used = [];
    readonly List<DropAction> _planned = [];
    readonly HashSet<DropAction> _merged = [];
    readonly Dictionary<Enum, int> _promised = [];
    readonly Dictionary<ResourceType, int> _purse = [];
    ActorItemData? _last;

    /// <summary>Starts with everything that is on the field now.</summary>
    public FieldLedger()
    {
        foreach (var record in Records) Enter(record);
        foreach (var type in _money) _purse[type] = Money(type);
        this.On<ActorAddToGame>(e => Enter(e.Actor.Data!));
        this.On<ActorSpawnEvent>(OnSpawned);
        this.On<MayMergeActorEvent>(e => _planned.Add(e.MergeAction));
        this.On<ActorTapEvent>(e => _used.Add(e.TappedActor));
        this.On<OnActorSold>(e => _used.Add(e.Actor));
        this.On<HarvestEvent>(e => _used.Add(e.HarvestedActor));
        this.On<ResourceTapEvent>(e => Earn(e));
        this.On<ResourceUpdateEvent>(e => _purse[e.Type] = _purse.GetValueOrDefault(e.Type) - e.SpendAmount);
        // Prizes of a level are paid without a ResourceUpdateEvent.
        this.On<AnalyticSpendVirtualCurrency>(e =>
        {
            if (e.Source == "reward_for_level") _purse[e.VirtualCurrencyName] -= e.Value;
        });
        this.On<ActorDeleteEvent>(OnDeleted);
        // Raised right after a thing that was packed for a trip has been deleted.
        this.On<IngameActivityTradeItemsChangeEvent>(_ =>
        {
            if (_last != null) _owned.Remove(_last);
        });
    }

    static MapData Map => GameLevelManager.CurrentMapData!;
    static IEnumerable<ActorItemData> Records => Map.StaticObjects.Concat<ActorItemData>(Map.DynamicObjects);

    /// <summary>Restarts the game when the birds have ended their work, and returns what there is more or less of. Birds do not work while the game saves and loads.</summary>
    public static IEnumerable<string> ChangedByRestart(PlayedGame game)
    {
        TimeController.IsGameplayPaused = true;
        game.Host.Run(30);
        var before = Stock();
        AnalyticLoadFlowEvent.Begins = step => TimeController.IsGameplayPaused |= step == AnalyticLoadFlowEvent.Step.GameplayObjectsLoading;
        game.Restart();
        AnalyticLoadFlowEvent.Begins = null;
        var after = Stock();
        TimeController.IsGameplayPaused = false;
        return before.Keys.Union(after.Keys).Where(type => before.GetValueOrDefault(type) != after.GetValueOrDefault(type))
            .Select(type => $"{type}: {before.GetValueOrDefault(type)} before, {after.GetValueOrDefault(type)} after");
    }

    // Counts the player's money, and his things by type, including those inside others. What drifts in the wind comes and goes at any time.
    static Dictionary<string, int> Stock()
    {
        var types = Records.SelectMany(WithContents).Where(record => record is not (DynamicBubbleItemData or DynamicItemData { IsMovingOnPath: true })).Select(record => record.CurType)
            .Concat(Map.DynamicObjects.OfType<AnimalItemData>().Select(bird => bird.DraggedActorType?.CurType).OfType<Enum>());
        var stock = types.CountBy(type => $"{type}").ToDictionary();
        foreach (var type in _purses) stock[$"{type} in the purse"] = PlayerProfile.Instance.ResourcesModel[type];
        return stock;
    }

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);

    /// <summary>Returns what is lost or too much. Call it when everything has come to rest.</summary>
    public IEnumerable<string> Faults()
    {
        HashSet<ActorItemData> there = new(Records.SelectMany(WithContents), ReferenceEqualityComparer.Instance);
        ExpectPayFor([.. _owned.Where(record => !there.Contains(record) && !_gone.ContainsValue(record))]);
        foreach (var record in _owned) if (!there.Contains(record)) yield return $"lost: {record}{(_gone.ContainsValue(record) ? "" : ", without a word")}";
        foreach (var (type, count) in _promised) if (count > 0) yield return $"promised by a merge: {count} {type}";
        foreach (var type in _money) if (Money(type) < _purse[type]) yield return $"money: {Money(type)} {type} instead of {_purse[type]}";
        _owned.IntersectWith(there);
        foreach (var type in _money) _purse[type] = Money(type);
        _promised.Clear();
        _planned.Clear();
        _merged.Clear();
        _used.Clear();
        _gone.Clear();
        _last = null;
    }

    /// <summary>Returns things that can no longer be taken, or that do not stand where their record says.</summary>
    public IEnumerable<string> Stuck()
    {
        var field = FieldHost.Field;
        foreach (var thing in field.ActorsLayer.StaticActors)
        {
            if (thing.ActorForm.GetFormPos(thing.TilePosition).Exists(cell => field.ActorsLayer.GetStaticActorAt(cell) != thing)) yield return $"beside its cells: {thing} {thing.TilePosition}";
            if (!thing.IsAvailableToAction()) continue;
            if (thing.IsUserInteracted || thing.IsInteractionLocked || !thing.IsTapActionEnabled || DragAndDropBuffer.IsActorInActions(thing)) yield return $"not to be touched: {thing}";
            if (Vector3.Distance(thing.TransformPosition, thing.WorldPosition) > .01f || thing.Object.Scale.X < .2f) yield return $"not in its place: {thing}";
        }
        foreach (var (cell, part) in field.ActorsLayer.Occupants)
            if (!part.IsAlive() || part is ActorStatic thing && !thing.ActorForm.GetFormPos(thing.TilePosition).Contains(cell)) yield return $"left on a cell: {part} {cell}";
        foreach (var bird in field.ActorsLayer.DynamicActors.OfType<ActorAnimal>())
        {
            if (bird.IsUserInteracted || bird.IsOnSpawnLock || !IsNearLand(bird.TilePosition)) yield return $"not to be touched: {bird}";
            else if (bird is { CurrentBehaviour: null, Object.IsAwake: true, AI.Switcher.DoTicks: false }) yield return $"does nothing for ever: {bird}";
        }
        foreach (var tile in Map.Tiles)
            if (IsLocked(tile) && !_closed.Contains(tile)) yield return $"locked: {tile.position}";
        if (DragAndDropBuffer.DropRoutinesCount > 0 || SaveBlockingTransaction.IsBlocking) yield return "saving is blocked";
    }

    static bool IsLocked(TileData tile) => tile.Locker.HaveLock<TileGameplayLock>() || tile.LockSync.Drag.IsLocked;

    static bool IsNearLand(Cell cell) => Map.Tiles.Exists(tile => Math.Abs(tile.position.X - cell.X) + Math.Abs(tile.position.Y - cell.Y) < 3);

    static IEnumerable<ActorItemData> WithContents(ActorItemData record) =>
        record is DynamicBubbleItemData { UseSpawnListOnTap: false } bubble ? bubble.Actors.SelectMany(WithContents).Prepend(record) : [record];

    static int Money(ResourceType type) =>
        PlayerProfile.Instance.ResourcesModel[type] + Records.SelectMany(WithContents).OfType<StaticExtraResourceItemData>().Where(pile => pile.ResourceType == type).Sum(pile => pile.Count);

    // The end of a level takes coins and bricks out of bubbles. Their worth must be in the purse.
    void ExpectPayFor(List<ActorItemData> taken)
    {
        foreach (var item in taken)
        {
            var money = ResourceTools.ConvertObjectTypeToResourceType(item.CurType);
            if (!_money.Contains(money)) continue;
            _purse[money] += ActorConfigStorage.Instance.GetStaticObject((ActorStaticType)item.CurType)!.Activation_1;
            _owned.Remove(item);
        }
    }

    void Enter(ActorItemData record)
    {
        foreach (var item in WithContents(record)) _owned.Add(item);
        // A new thing replaces the one from which it has grown.
        if (record is StaticItemData thing && _gone.Remove(thing.currentPosition, out var before) && before != thing) _owned.Remove(before);
        if (record is DynamicBubbleItemData bubble) foreach (var item in bubble.Actors) Keep(item.CurType);
    }

    void OnSpawned(ActorSpawnEvent e)
    {
        if (e.SpawnCause is SpawnCause.Merge or SpawnCause.Chain) Keep(e.Actor.Data!.CurType);
    }

    void Keep(Enum type)
    {
        if (_promised.GetValueOrDefault(type) > 0) _promised[type]--;
    }

    // Notes a collected resource. The end of a level also collects what still lies there.
    void Earn(ResourceTapEvent e)
    {
        _used.Add(e.Actor);
        if (e.Actor.Data is not StaticExtraResourceItemData) _purse[e.Type] = _purse.GetValueOrDefault(e.Type) + e.RewardAmount;
    }

    void OnDeleted(ActorDeleteEvent e)
    {
        var (actor, record) = (e.Actor, e.Actor.Data!);
        // Movers that are not birds come and go. The content of a bubble must still be somewhere.
        if (IsMerged(actor) || _used.Contains(actor) || IsHatching(record) || EndsByItself(actor) || record is IActorSelfdestruct or IActorHp { ActorHp: < 1 } || actor is ActorDynamic and not ActorAnimal) _owned.Remove(record);
        else if (record is StaticItemData thing) _last = _gone[thing.currentPosition] = thing;
    }

    // A bubble on a tile becomes a floating one, and a hydrant goes after it has watered the land.
    static bool EndsByItself(Actor actor) => actor is ActorStaticBubble || actor.Data!.IsCurType(ActorStaticType.Hydrant);

    static bool IsHatching(ActorItemData egg) => Map.StaticObjects.Exists(record => record is StaticIncubatorData { IsEmpty: false } nest && egg.IsCurType(nest.EggType));

    bool IsMerged(Actor actor)
    {
        if (DragAndDropBuffer.DropRoutinesCount == 0 || !DragAndDropBuffer.IsActorInActions(actor)) return false;
        if (_planned.FindLast(plan => plan.IsContainActor(actor)) is not { } merge) return false;
        if (_merged.Add(merge)) foreach (var type in ResultsOf(merge)) _promised[type] = _promised.GetValueOrDefault(type) + 1;
        return true;
    }

    static IEnumerable<Enum> ResultsOf(DropAction merge) => merge switch
    {
        DropActionMergeStatic things => things.MergeResults.Where(type => !ActorDynamicType.Big_bubble.Equals(type)),
        DropActionMergeAnimals birds => birds.MergeResults.Cast<Enum>(),
        _ => [],
    };
}
