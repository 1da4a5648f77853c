namespace Qel.Vo.Data;

/// <summary>The object types and merge chains that the player has discovered in one place.</summary>
[Serializable]
public sealed class ActorDiscoveringModel
{
    List<int> _openedChainIds = [];
    List<ActorTypeSerialized> _discoveredActors = [];

    public int DiscoveredActorsCount => _discoveredActors.Count;

    /// <summary>Objects under clouds or on dead land do not count as discovered.</summary>
    public void TryAddDiscoveredActor(Actor? actor)
    {
        if (actor?.Data is not { } data || actor is ActorStatic { CurrentTileData: { IsAvailableToAction: false } }) return;
        if (_discoveredActors.Exists(known => data.CurType.Equals(known.CurType))) return;
        _discoveredActors.Add(new(data.CurType));
        if (actor.GetConfig() is not { } config) Log.Error($"Actor {data.CurType} have no config");
        else if (!_openedChainIds.Contains(config.Merge_chain_id)) _openedChainIds.Add(config.Merge_chain_id);
    }

    public bool IsChainDiscovered(int chainId) => _openedChainIds.Contains(chainId);

    /// <summary>Takes over the lists of older saves.</summary>
    public void Migrate(List<int> openedChainsIDs, List<BaseActorItem> discoveredActors)
    {
        _openedChainIds = [.. openedChainsIDs];
        try
        {
            foreach (var actor in discoveredActors)
            {
                if (actor.CurDynamicActor != 0) _discoveredActors.Add(new(actor.CurDynamicActor));
                else if (actor.CurStaticActor != 0) _discoveredActors.Add(new(actor.CurStaticActor));
            }
        }
        catch (Exception ex)
        {
            Log.Error(new RethrowException(ex, "Cant update discovered actors will be owerwritten"));
            _discoveredActors = [];
        }
    }
}
