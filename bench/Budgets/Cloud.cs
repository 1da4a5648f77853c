namespace Bench.Budgets;

/// <summary>Three computers with one cloud, on which a player signs in and out and chooses games while requests get lost and the power fails. No game may be lost, and no question asked for nothing.</summary>
sealed class Cloud : Budget
{
    const int Runs = 2000, RunsOfAProcess = 50;

    enum Fault { Loss, NeedlessQuestion }

    public override IEnumerable<Line> Measure()
    {
        var runs = Tries ?? Runs;
        var seeds = Enumerable.Range(1, runs).Where(seed => seed % RunsOfAProcess == 1);
        var faults = Watched.PlaySideBySide<Fault>(seeds, seed => ["share-cloud", $"{seed}", $"{Math.Min(RunsOfAProcess, runs - seed + 1)}"]);
        yield return new(faults[0], 0, $"games lost or replaced unasked, in {runs} runs");
        yield return new(faults[1], 0, "questions asked for nothing");
    }

    /// <summary>Plays in this process, tells the runs that had a fault, and prints the number of each kind last.</summary>
    internal static int Play(int seed, int runs)
    {
        var (losses, questions) = (0, 0);
        for (var end = seed + runs; seed < end; seed++)
        {
            using var player = new CloudPlayer(seed);
            player.Play();
            losses += player.Losses;
            questions += player.NeedlessQuestions;
            if (player.Losses + player.NeedlessQuestions > 0)
                Console.WriteLine($"""
                    {string.Join('\n', player.Story)}
                       repeat it: dotnet run -c Release --project bench -- share-cloud {seed}
                    """);
        }
        Console.WriteLine($"{losses} {questions}");
        return 0;
    }
}
