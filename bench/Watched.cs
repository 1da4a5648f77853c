using System.Collections.Concurrent;
using System.Globalization;

namespace Bench;

/// <summary>Random players whose faults are counted. Each plays in a process of its own, and can be watched again with the same arguments.</summary>
static class Watched
{
    const int MostStories = 20;
    const string Processors = "DOTNET_PROCESSOR_COUNT";

    /// <summary>Starts this program once for each seed, as often at a time as there are processors, and tells how faults came about. Returns the number of faults of each kind.</summary>
    public static int[] PlaySideBySide<TFault>(IEnumerable<int> seeds, Func<int, string[]> arguments) where TFault : struct, Enum
    {
        var (faults, stories) = (new int[Enum.GetValues<TFault>().Length], new ConcurrentBag<string>());
        Parallel.ForEach(Partitioner.Create(seeds, EnumerablePartitionerOptions.NoBuffering), new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount }, seed =>
        {
            var (counts, story) = Listen(arguments(seed));
            foreach (var (i, count) in counts.Index()) Interlocked.Add(ref faults[i], count);
            if (story != "") stories.Add(story);
        });
        foreach (var story in stories.Take(MostStories)) Console.Error.WriteLine(story);
        return faults;
    }

    /// <summary>Plays in this process, tells how each fault came about, and prints the number of each kind last. The arguments repeat it.</summary>
    public static int Play<TFault>(string[] arguments, int presses, Func<RandomPlayer> create) where TFault : struct, Enum
    {
        // Workers take turns with the game only on a single processor.
        if (Environment.ProcessorCount > 1)
        {
            Environment.SetEnvironmentVariable(Processors, "1");
            return Itself.Run(arguments);
        }
        var (faults, told) = (new int[Enum.GetValues<TFault>().Length], new HashSet<string>());
        using (var player = create())
        {
            player.Failed += (fault, what) =>
            {
                faults[fault]++;
                if (!told.Add(what)) return;
                Console.WriteLine($"""
                    {what}
                       repeat it: dotnet run -c Release --project bench -- {string.Join(' ', arguments.Select(argument => argument.Contains(' ') ? $"\"{argument}\"" : argument))}
                       {string.Join("\n   ", player.Lately)}
                    """);
            };
            player.Play(presses);
        }
        Console.WriteLine(string.Join(' ', faults));
        return 0;
    }

    static (IEnumerable<int> Counts, string Story) Listen(string[] arguments)
    {
        using var player = Itself.Start(arguments);
        var told = player.StandardOutput.ReadToEnd().TrimEnd();
        player.WaitForExit();
        // The exception that has ended the player is on the console already.
        if (player.ExitCode != 0) return ([1], told);
        var last = told.LastIndexOf('\n') + 1;
        return (told[last..].Split(' ').Select(number => int.Parse(number, CultureInfo.InvariantCulture)), told[..last]);
    }
}
