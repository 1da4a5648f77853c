namespace Qel.Vo;

/// <summary>Counts what could be merged on the whole field, without a hand.</summary>
public sealed class AutoMergeController : IDisposable
{
    public const int SimpleMergeActorsCount = 3, BonusMergeActorsCount = 5;
    public const string AutoMergeIgnoreTag = "auto_merge_ignore";

    [Inject] internal IPlaygroundLayersContainer _layersContainer = null!;

    public OrderedDictionary<ActorStaticType, AutoMergeActorInfo> GetSimpleMergeActors() => GetMergeActorsResult(SimpleMergeActorsCount);

    public OrderedDictionary<ActorStaticType, AutoMergeActorInfo> GetBonusMergeActors() => GetMergeActorsResult(BonusMergeActorsCount);

    /// <summary>By what comes out; several types can grow into the same one.</summary>
    public OrderedDictionary<ActorStaticType, AutoMergeActorInfo> GetMergeActorsResult(int actorCountByMerge)
    {
        var offers = new OrderedDictionary<ActorStaticType, AutoMergeActorInfo>();
        foreach (var (type, count) in GetMergeActorsByCount(actorCountByMerge))
        {
            var evolved = GetEvolveActorByType(type);
            if (!offers.TryGetValue(evolved, out var offer)) offers.Add(evolved, offer = new());
            offer.Count += count;
            offer.ActorsParent[type] = GetActorCount(count, actorCountByMerge);
        }
        return offers;
    }

    /// <summary>How many each type would give.</summary>
    public OrderedDictionary<ActorStaticType, int> GetMergeActorsByCount(int actorCountByMerge)
    {
        var results = new OrderedDictionary<ActorStaticType, int>();
        foreach (var (type, count) in GetCountedActors())
            if (count / actorCountByMerge is > 0 and var groups) results.Add(type, actorCountByMerge == SimpleMergeActorsCount ? groups : groups * 2);
        return results;
    }

    public OrderedDictionary<ActorStaticType, int> GetCountedActors()
    {
        var counted = new OrderedDictionary<ActorStaticType, int>();
        foreach (var actor in _layersContainer.ActorsLayer.StaticActors)
        {
            if (actor.CurrentTileData is not { IsAvailableToAction: true } || actor.GetConfig() is not StaticActorConfig row || !IsOffered(row)) continue;
            counted[row.Type] = counted.GetValueOrDefault(row.Type) + 1;
        }
        return counted;
    }

    /// <summary>0 for a type that the field doesn't have.</summary>
    public ActorStaticType GetEvolveActorByType(ActorStaticType actorStaticType)
    {
        if (_layersContainer.ActorsLayer.StaticActors.Find(actor => actor.StaticData!.ObjectType == actorStaticType)?.GetConfig() is not StaticActorConfig row) return default;
        return row.evolve_static != ActorStaticType.Empty ? row.evolve_static
            : Chance.Of(DropConfigStorage.Instance.GetAllDropWithEachChance(row.Params.GetParam("merge_modifier")));
    }

    /// <summary>What so many results use up.</summary>
    public int GetActorCount(int actorCount, int actorCountInMerge) =>
        actorCountInMerge == SimpleMergeActorsCount ? actorCount * SimpleMergeActorsCount : actorCountInMerge * (actorCount / 2);

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);

    // Surprises and birds can't be promised beforehand.
    static bool IsOffered(StaticActorConfig row) =>
        row is { CanBeMerged: true, evolve_static: not 0 and not ActorStaticType.Random } && !ActorsHelpers.IsEgg(row.Type) && !row.tags.Contains(AutoMergeIgnoreTag);
}
