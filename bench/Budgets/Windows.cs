using System.Collections.Concurrent;
using System.Globalization;

namespace Bench.Budgets;

/// <summary>Presses buttons at random while hours pass and quests, levels and trips end: as a new player, after a week and after a month.</summary>
sealed class Windows : Budget
{
    const int Presses = 100_000, PressesOfAPlayer = 1000, MostStories = 20;

    // Short days are enough to open land and to get to know most windows.
    const int MinutesADay = 5;

    const string Processors = "DOTNET_PROCESSOR_COUNT";

    static readonly int[] _days = [0, 7, 30];

    public override IEnumerable<Line> Measure()
    {
        var folder = Directory.CreateTempSubdirectory("wrenfield-").FullName;
        var saves = _days.ToDictionary(days => days, days => Task.Run(() => PlayDays(days, Path.Combine(folder, $"{days} days"))));
        var (presses, faults, stories) = (Tries ?? Presses, new int[3], new ConcurrentBag<string>());
        // The new players come first, because the others' saves take some minutes.
        var seeds = Enumerable.Range(0, (presses + PressesOfAPlayer - 1) / PressesOfAPlayer).OrderBy(seed => seed % _days.Length);
        Parallel.ForEach(Partitioner.Create(seeds, EnumerablePartitionerOptions.NoBuffering), new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount }, seed =>
        {
            var (counts, story) = PressButtons(seed, Math.Min(presses, PressesOfAPlayer), saves[_days[seed % _days.Length]].Result);
            for (var i = 0; i < faults.Length; i++) Interlocked.Add(ref faults[i], counts[i]);
            if (story != "") stories.Add(story);
        });
        foreach (var story in stories.Take(MostStories)) Console.Error.WriteLine(story);
        // Whoever repeats a fault needs the save with which it began.
        if (faults.Sum() == 0) Directory.Delete(folder, recursive: true);
        yield return new(faults[0], 0, $"times without a way back to the field, in {presses} presses");
        yield return new(faults[1], 0, "won levels that do not count");
        yield return new(faults[2], 0, "errors logged");
    }

    /// <summary>Presses buttons in this process, tells how each fault came about, and prints the number of each kind last.</summary>
    internal static int Play(int seed, int presses, string save)
    {
        // Workers take turns with the game only on a single processor.
        if (Environment.ProcessorCount > 1)
        {
            Environment.SetEnvironmentVariable(Processors, "1");
            return Itself.Run("press-buttons", $"{seed}", $"{presses}", save);
        }
        var (folder, faults, told) = (Directory.CreateTempSubdirectory("wrenfield-").FullName, new int[3], new HashSet<string>());
        try
        {
            Copy(save, folder);
            using var player = new RestlessPlayer(seed, folder);
            player.Failed += (fault, what) =>
            {
                faults[(int)fault]++;
                if (!told.Add(what)) return;
                Console.WriteLine($"""
                    {what}
                       repeat it: dotnet run -c Release --project bench -- press-buttons {seed} {presses} "{save}"
                       {string.Join("\n   ", player.Lately)}
                    """);
            };
            player.Play(presses);
        }
        finally { Directory.Delete(folder, recursive: true); }
        Console.WriteLine(string.Join(' ', faults));
        return 0;
    }

    static string PlayDays(int days, string folder)
    {
        using var player = Itself.Start("play-month", "1", $"{days}", folder, $"{MinutesADay}");
        player.StandardOutput.ReadToEnd();
        return folder;
    }

    static (int[] Counts, string Story) PressButtons(int seed, int presses, string save)
    {
        using var player = Itself.Start("press-buttons", $"{seed}", $"{presses}", save);
        var told = player.StandardOutput.ReadToEnd().TrimEnd();
        player.WaitForExit();
        // The exception that has ended the player is on the console already.
        if (player.ExitCode != 0) return ([1, 0, 0], told);
        var last = told.LastIndexOf('\n') + 1;
        return ([.. told[last..].Split(' ').Select(number => int.Parse(number, CultureInfo.InvariantCulture))], told[..last]);
    }

    static void Copy(string from, string to)
    {
        foreach (var file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }
}
