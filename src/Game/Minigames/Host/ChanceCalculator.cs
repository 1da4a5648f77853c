namespace Minigames.Scripts;

/// <summary>Draws random items by weight, with or without putting them back.</summary>
public sealed class ChanceCalculator<T>
{
    readonly List<(T Value, int Weight)> _items = [], _workItems = [];

    public void Add(T item, int weight)
    {
        _items.Add((item, weight));
        _workItems.Add((item, weight));
    }

    public void ResetUsed()
    {
        _workItems.Clear();
        _workItems.AddRange(_items);
    }

    /// <summary>Null when no item with a weight is left.</summary>
    public T? GetRandom(bool setUsed)
    {
        var total = _workItems.Sum(item => item.Weight);
        var roll = Chance.Whole(0, total);
        var place = _workItems.FindIndex(item => (roll -= item.Weight) < 0);
        if (place < 0)
        {
            Log.Error($"Nothing can be drawn from a list of {_workItems.Count} with a total weight of {total}");
            return default;
        }
        var drawn = _workItems[place].Value;
        if (setUsed) _workItems.RemoveAt(place);
        return drawn;
    }
}
