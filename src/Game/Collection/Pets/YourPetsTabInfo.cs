namespace Qel.Vo.UI;

/// <summary>Counts the eggs and birds of one kind.</summary>
public sealed class YourPetsTabInfo(IEnumerable<Enum> chain)
{
    public OrderedDictionary<Enum, int> CountOfType { get; } = new(chain.Select(type => KeyValuePair.Create(type, 0)));
    public int ActorsCount { get; private set; }
    public int Birdpower { get; private set; }

    /// <summary>The number of types of this kind that have enough birds or eggs for a merge.</summary>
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
