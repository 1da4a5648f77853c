namespace Minigames.Scripts;

/// <summary>Draws by weight, with or without putting back.</summary>
public sealed class ChanceCalculator<T>
{
    readonly List<(T Value, int Weight)> _items = [];

    public void Add(T item, int weight) => _items.Add((item, weight));

    /// <summary>None when nothing with a weight is left.</summary>
    public T? GetRandom(bool setUsed)
    {
        var total = _items.Sum(item => item.Weight);
        var roll = Chance.Whole(0, total);
        var place = _items.FindIndex(item => (roll -= item.Weight) < 0);
        if (place < 0)
        {
            Log.Error($"Nothing can be drawn from a list of {_items.Count} with a total weight of {total}");
            return default;
        }
        var drawn = _items[place].Value;
        if (setUsed) _items.RemoveAt(place);
        return drawn;
    }
}
