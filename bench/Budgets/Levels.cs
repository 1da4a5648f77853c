using Qel.Vo;
using Qel.Vo.Data;

namespace Bench.Budgets;

/// <summary>Wins each regular level as a sensible player without purchases.</summary>
sealed class Levels : Budget
{
    public override IEnumerable<Line> Measure()
    {
        using var player = new MonthPlayer();
        GameContent.List();
        var (lost, levels) = (0, DrawnPlaces.Levels().Count);
        for (var level = 1; level <= (Tries ?? levels); level++)
        {
            var isWon = player.PlayLevel(level);
            if (!isWon) lost++;
            Console.Error.WriteLine($"level {level} {(isWon ? "won" : "lost")} in {player.LevelSeconds:0} s; {string.Join(", ", player.Did.OrderByDescending(did => did.Value).Select(did => $"{did.Key} {did.Value}"))}");
        }
        yield return new(lost, 0, "lost");
    }
}
