namespace Bench.Budgets;

/// <summary>Twenty minutes a day for thirty days.</summary>
sealed class Month : Budget
{
    public override IEnumerable<Line> Measure()
    {
        using var player = new MonthPlayer();
        for (var day = 1; day <= (Tries ?? 30); day++) player.PlayDay(20 * 60);
        foreach (var error in player.Errors.Distinct().Take(10)) Console.Error.WriteLine(error);
        yield return new(player.Errors.Count, 0, "errors");
    }
}
