namespace Qel.Vo.Data;

/// <summary>Rewards that wait until the player claims them.</summary>
[Serializable]
public sealed class UncollectedRewardsModel : IDisposable
{
    List<ActorItemData> _uncollectedRewardObjects = [];

    /// <summary>Raised with each added reward, and with null after a cancellation.</summary>
    [field: NonSerialized]
    public event Action<ActorItemData?>? OnAddUnclaimed;

    public int Count => _uncollectedRewardObjects.Count;

    public int CountOf(Enum type) => _uncollectedRewardObjects.Count(item => item.IsCurType(type));

    public void AddUnclaimedCallback(Action<ActorItemData?> callback) => OnAddUnclaimed += callback;

    public void AddUnclaimed(ActorItemData itemData)
    {
        _uncollectedRewardObjects.Add(itemData);
        OnAddUnclaimed?.Invoke(itemData);
    }

    public void AddUnclaimed(Enum type) => AddUnclaimed(ActorDataCreator.GenerateItemData(type));

    /// <summary>Removes the newest reward of a type.</summary>
    public void CancelUnclaimed(Enum type)
    {
        var newest = _uncollectedRewardObjects.FindLastIndex(item => item.IsCurType(type));
        if (newest >= 0) _uncollectedRewardObjects.RemoveAt(newest);
        OnAddUnclaimed?.Invoke(null);
    }

    public List<ActorItemData> GetUncollectedWithClaim()
    {
        var all = _uncollectedRewardObjects;
        _uncollectedRewardObjects = [];
        return all;
    }

    /// <summary>Removes and returns the newest reward.</summary>
    public ActorItemData? GetNextReward()
    {
        if (Count == 0) return null;
        var newest = _uncollectedRewardObjects[^1];
        _uncollectedRewardObjects.RemoveAt(Count - 1);
        return newest;
    }

    public void Migrate(List<ActorItemData> uncollectedRewardObjects) => _uncollectedRewardObjects = [.. uncollectedRewardObjects];

    public void Dispose() => OnAddUnclaimed = null;
}
