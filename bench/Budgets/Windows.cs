namespace Bench.Budgets;

/// <summary>Presses buttons at random while hours pass and quests, levels and trips end: as a new player, after a week and after a month.</summary>
sealed class Windows : Budget
{
    const int Presses = 100_000, PressesOfAPlayer = 1000;

    // Short days are enough to open land and to get to know most windows.
    const int MinutesADay = 5;

    static readonly int[] _days = [0, 7, 30];

    public override IEnumerable<Line> Measure()
    {
        var folder = Directory.CreateTempSubdirectory("wrenfield-").FullName;
        var saves = _days.ToDictionary(days => days, days => Task.Run(() => PlayDays(days, Path.Combine(folder, $"{days} days"))));
        var presses = Tries ?? Presses;
        // The new players come first, because the others' saves take some minutes.
        var seeds = Enumerable.Range(0, (presses + PressesOfAPlayer - 1) / PressesOfAPlayer).OrderBy(seed => seed % _days.Length);
        var faults = Watched.PlaySideBySide<RestlessPlayer.Fault>(seeds, seed => ["press-buttons", $"{seed}", $"{Math.Min(presses, PressesOfAPlayer)}", saves[_days[seed % _days.Length]].Result]);
        // Whoever repeats a fault needs the save with which it began.
        if (faults.Sum() == 0) Directory.Delete(folder, recursive: true);
        yield return new(faults[0], 0, $"times without a way back to the field, in {presses} presses");
        yield return new(faults[1], 0, "times a press would reach a hidden button");
        yield return new(faults[2], 0, "won levels that do not count");
        yield return new(faults[3], 0, "errors logged");
    }

    /// <summary>Presses buttons in this process, beginning with a copy of the save.</summary>
    internal static int Play(int seed, int presses, string save)
    {
        var folder = Directory.CreateTempSubdirectory("wrenfield-").FullName;
        try
        {
            return Watched.Play<RestlessPlayer.Fault>(["press-buttons", $"{seed}", $"{presses}", save], presses, () =>
            {
                Copy(save, folder);
                return new RestlessPlayer(seed, folder);
            });
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    static string PlayDays(int days, string folder)
    {
        using var player = Itself.Start("play-month", "1", $"{days}", folder, $"{MinutesADay}");
        player.StandardOutput.ReadToEnd();
        return folder;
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
