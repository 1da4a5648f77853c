using Playing;
using Qel.Vo;
using Qel.Vo.Common.Data;

namespace Bench.Budgets;

/// <summary>Random drags and taps among working birds, in the whole camp and in levels.</summary>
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
            if (level > 0) PlayerProfile.Instance.LevelsModel.SetCompletedCount(level - 1);
            game.GoTo(level);
            var faults = Play(game, moves / 3, level);
            yield return new(faults, 0, $"things lost, stuck or logged by {moves / 3} drags and taps in place {level}");
        }
    }

    static int Play(PlayedGame game, int moves, int level)
    {
        var (hands, said) = (new RandomHands(game, level), new List<string>());
        var (ledger, field) = (new FieldLedger(), FieldHost.Field);
        for (var i = 0; i < moves; i += MovesBetweenLooks)
        {
            hands.Restock();
            hands.Play(MovesBetweenLooks);
            hands.Rest();
            // The taps may have won the level, which stops the game, or led to the camp, or even started the same level again.
            if (GameLevelManager.CurLevelID != level || GameplayLockController.IsLocked(GameLock.Gameplay)) game.GoTo(level);
            if (FieldHost.Field != field)
            {
                ledger.Dispose();
                (ledger, field) = (new(), FieldHost.Field);
                continue;
            }
            said.AddRange(ledger.Faults());
            if (!game.Host.RunUntil(() => !ledger.Stuck().Any())) said.AddRange(ledger.Stuck());
        }
        ledger.Dispose();
        said.AddRange(game.Errors);
        foreach (var fault in said.Distinct().Take(20)) Console.Error.WriteLine(fault);
        return said.Count;
    }
}
