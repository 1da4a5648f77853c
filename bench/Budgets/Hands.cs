using Playing;
using Qel.Vo;
using Qel.Vo.Common.Data;

namespace Bench.Budgets;

/// <summary>Tens of thousands of senseless drags and taps, among birds at work, in the whole camp and in levels.</summary>
sealed class Hands : Budget
{
    const int Moves = 30_000, MovesBetweenLooks = 250;

    public override IEnumerable<Line> Measure()
    {
        var moves = Tries ?? Moves;
        foreach (var level in (int[])[0, 4, 14])
        {
            using var game = new PlayedGame();
            PlayerProfile.Instance.CampModel.OpenedTileGroups.AddRange(Enumerable.Range(1, 100));
            game.GoTo(level);
            var faults = Play(game, moves / 3, level);
            yield return new(faults, 0, $"things lost, stuck or logged by {moves / 3} drags and taps in place {level}");
        }
    }

    static int Play(PlayedGame game, int moves, int seed)
    {
        var (hands, said) = (new RandomHands(game, seed), new List<string>());
        using var ledger = new FieldLedger();
        for (var i = 0; i < moves; i += MovesBetweenLooks)
        {
            hands.Restock();
            hands.Play(MovesBetweenLooks);
            hands.Rest();
            said.AddRange(ledger.Faults());
            if (!game.Host.RunUntil(() => !ledger.Stuck().Any())) said.AddRange(ledger.Stuck());
        }
        said.AddRange(game.Errors);
        foreach (var fault in said.Distinct().Take(20)) Console.Error.WriteLine(fault);
        return said.Count;
    }
}
