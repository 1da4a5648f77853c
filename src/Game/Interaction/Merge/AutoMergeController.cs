namespace Qel.Vo;

/// <summary>Counts what could be merged on the whole field without dragging.</summary>
public sealed class AutoMergeController : IDisposable
{
    public const int SimpleMergeActorsCount = 3, BonusMergeActorsCount = 5;
    public const string AutoMergeIgnoreTag = "auto_merge_ignore";

    [Inject] internal IPlaygroundLayersContainer _layersContainer = null!;

    public OrderedDictionary<ActorStaticType, AutoMergeActorInfo> GetSimpleMergeActors() => GetMergeActorsResult(SimpleMergeActorsCount);

    public OrderedDictionary<ActorStaticType, AutoMergeActorInfo> GetBonusMergeActors() => GetMergeActorsResult(BonusMergeActorsCount);

    /// <summary>Groups the possible merges by their result, since several types can grow into the same one.</summary>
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

    /// <summary>For each type on the field, the number of results that its merges would give.</summary>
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

    /// <summary>The type that a merge gives; 0 when the field has no thing of the given type.</summary>
    public ActorStaticType GetEvolveActorByType(ActorStaticType actorStaticType)
    {
        if (_layersContainer.ActorsLayer.StaticActors.Find(actor => actor.StaticData!.ObjectType == actorStaticType)?.GetConfig() is not StaticActorConfig row) return default;
        return row.evolve_static != ActorStaticType.Empty ? row.evolve_static
            : Chance.Of(DropConfigStorage.Instance.GetAllDropWithEachChance(row.Params.GetParam("merge_modifier")));
    }

    /// <summary>The number of things that are used up for so many results.</summary>
    public int GetActorCount(int actorCount, int actorCountInMerge) =>
        actorCountInMerge == SimpleMergeActorsCount ? actorCount * SimpleMergeActorsCount : actorCountInMerge * (actorCount / 2);

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);

    // Merges with a random result and merges of eggs are left out, since their result cannot be promised.
    static bool IsOffered(StaticActorConfig row) =>
        row is { CanBeMerged: true, evolve_static: not 0 and not ActorStaticType.Random } && !ActorsHelpers.IsEgg(row.Type) && !row.tags.Contains(AutoMergeIgnoreTag);
}
