namespace Qel.Vo.UI;

/// <summary>What there is of one kind of bird, from the egg up.</summary>
public sealed class YourPetsTabInfo(IEnumerable<Enum> chain)
{
    public OrderedDictionary<Enum, int> CountOfType { get; } = new(chain.Select(type => KeyValuePair.Create(type, 0)));
    public int ActorsCount { get; private set; }
    public int Birdpower { get; private set; }

    /// <summary>How many of its types could be merged now.</summary>
    public int MergableCount => CountOfType.Count(entry => entry.Value >= YourPetsWindowConstants.NumberReadyMerge && ActorConfigStorage.Instance.GetActorConfig(entry.Key)!.IsHaveEvolve);
    public bool IsMergable => MergableCount > 0;

    internal void Count(Enum type)
    {
        if (!CountOfType.TryGetValue(type, out var count)) return;
        CountOfType[type] = count + 1;
        ActorsCount++;
        if (type is ActorDynamicType bird) Birdpower += BirdPointModel.PointsOf(bird);
    }
}
