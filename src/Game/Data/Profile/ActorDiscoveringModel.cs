namespace Qel.Vo.Data;

/// <summary>The types and merge chains that the player has met in one place.</summary>
[Serializable]
public sealed class ActorDiscoveringModel
{
    List<int> _openedChainIds = [];
    List<ActorTypeSerialized> _discoveredActors = [];

    public int DiscoveredActorsCount => _discoveredActors.Count;

    public void TryAddDiscoveredActor(Actor? actor) { }

    public bool IsChainDiscovered(int chainId) => _openedChainIds.Contains(chainId);

    public void Migrate(List<int> openedChainsIDs, List<BaseActorItem> discoveredActors) { }
}
