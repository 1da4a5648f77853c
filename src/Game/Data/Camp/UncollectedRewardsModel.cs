namespace Qel.Vo.Data;

/// <summary>Field objects that wait to be claimed.</summary>
[Serializable]
public sealed class UncollectedRewardsModel : IDisposable
{
    List<ActorItemData> _uncollectedRewardObjects = [];

    /// <summary>After each addition, and without an item after each cancellation.</summary>
    [field: NonSerialized]
    public event Action<ActorItemData?>? OnAddUnclaimed;

    public int Count => _uncollectedRewardObjects.Count;

    public void AddUnclaimedCallback(Action<ActorItemData?> callback) => OnAddUnclaimed += callback;

    public void AddUnclaimed(ActorItemData itemData)
    {
        _uncollectedRewardObjects.Add(itemData);
        OnAddUnclaimed?.Invoke(itemData);
    }

    public void AddUnclaimed(Enum type) => AddUnclaimed(ActorDataCreator.GenerateItemData(type));

    public void CancelUnclaimed(Enum type) { }

    public List<ActorItemData> GetUncollectedWithClaim() => [];

    public ActorItemData? GetNextReward() => default;

    public void Migrate(List<ActorItemData> uncollectedRewardObjects) => _uncollectedRewardObjects = [.. uncollectedRewardObjects];

    public void Dispose() => OnAddUnclaimed = null;
}
