using System.Collections.Concurrent;
using System.Globalization;

namespace Bench.Budgets;

/// <summary>Three computers with one cloud, on which a player signs in and out and chooses games while requests get lost and the power fails. No game may be lost, and no question asked for nothing.</summary>
sealed class Cloud : Budget
{
    const int Runs = 2000, RunsOfAProcess = 50, MostStories = 5;

    public override IEnumerable<Line> Measure()
    {
        var (runs, faults, stories) = (Tries ?? Runs, new int[2], new ConcurrentBag<string>());
        var seeds = Enumerable.Range(1, runs).Chunk(RunsOfAProcess);
        Parallel.ForEach(Partitioner.Create(seeds, EnumerablePartitionerOptions.NoBuffering), new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount }, part =>
        {
            var (counts, story) = Share(part[0], part.Length);
            for (var i = 0; i < faults.Length; i++) Interlocked.Add(ref faults[i], counts[i]);
            if (story != "") stories.Add(story);
        });
        foreach (var story in stories.Take(MostStories)) Console.Error.WriteLine(story);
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

    static (int[] Counts, string Story) Share(int seed, int runs)
    {
        using var player = Itself.Start("share-cloud", $"{seed}", $"{runs}");
        var told = player.StandardOutput.ReadToEnd().TrimEnd();
        player.WaitForExit();
        // The exception that has ended the player is on the console already.
        if (player.ExitCode != 0) return ([1, 0], told);
        var last = told.LastIndexOf('\n') + 1;
        return ([.. told[last..].Split(' ').Select(number => int.Parse(number, CultureInfo.InvariantCulture))], told[..last]);
    }
}
