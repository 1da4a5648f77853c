namespace Bench.Budgets;

/// <summary>Twenty minutes a day for thirty days: coins, bird points and zones beside what the world is made for. None may be more than a third off.</summary>
sealed class Month : Budget
{
    // Coins that a day brings, points and zones at its end. The first day's are 95 from birds, a Coin Roll and a Fat Purse.
    static readonly Dictionary<int, (int Coins, int Points, int Zones)> Expected = new()
    {
        [1] = (303, 19, 4), [3] = (240, 70, 7), [7] = (560, 180, 10), [13] = (1600, 343, 13), [20] = (3500, 624, 15), [30] = (8500, 1136, 18),
    };

    public override IEnumerable<Line> Measure()
    {
        Engine.Chance.Seed(1);
        using var player = new MonthPlayer();
        var earned = new List<int>();
        for (var day = 1; day <= (Tries ?? 30); day++)
        {
            var (coins, points, zones) = player.PlayDay(20 * 60);
            earned.Add(coins);
            if (Expected.TryGetValue(day, out var expected))
            {
                // One lucky chest makes a day: the two before count too. What the first day finds comes only once.
                yield return Compare(day, "coins", (int)earned.Skip(day == 1 ? 0 : 1).TakeLast(3).Average(), expected.Coins);
                yield return Compare(day, "points", points, expected.Points);
                yield return Compare(day, "zones", zones, expected.Zones);
            }
        }
        foreach (var error in player.Errors.Distinct().Take(10)) Console.Error.WriteLine(error);
        yield return new(player.Errors.Count, 0, "errors");
    }

    static Line Compare(int day, string what, int figure, int expected) =>
        new(Math.Abs(figure - expected) / (double)expected, 1 / 3.0, $"day {day}: {figure} {what}, expected {expected}");
}
