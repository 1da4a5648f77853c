using Qel.Vo;
using Qel.Vo.Configs;

namespace Bench.Budgets;

/// <summary>Both trips, for somebody who buys no ticket: two thirds of the prize road must be in reach.</summary>
sealed class Trips : Budget
{
    // People play twenty minutes, but take twice as long for all they do.
    const int Days = 4, Minutes = 10, Steps = 8;

    public override IEnumerable<Line> Measure()
    {
        foreach (var place in new[] { IngameActivityType.Madagascar, IngameActivityType.Atlantis })
        {
            // Rounds name another player, with other luck.
            using var player = new MonthPlayer(Tries ?? 1);
            var points = Enumerable.Range(0, Days).Select(_ => player.PlayTrip(place, Minutes * 60)).ToList();
            var wanted = IngameActivityTrophyRoadConfigStorage.Instance.GetTrophyRoadConfig(place)[Steps - 1].FreeConfig.points;
            yield return new(wanted - points[^1], 0, $"points are missing on {place}: {string.Join(", ", points)} a day's end, {wanted} wanted");
            yield return new(player.Errors.Count(), 0, $"errors on {place}");
        }
    }
}
