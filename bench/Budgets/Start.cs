using System.Globalization;

namespace Bench.Budgets;

/// <summary>Time from the start of the program to the camp, without the animations of the cover. The first start on a computer has to draw all pictures.</summary>
sealed class Start : Budget
{
    public override IEnumerable<Line> Measure()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        try
        {
            var first = Begin(folder);
            yield return new(first.GetValueOrDefault("playable", double.NaN), 4000, "ms to the camp, first start on a computer");
            var later = Enumerable.Range(0, 3).Select(_ => Begin(folder)).ToList();
            yield return new(later.Min(start => start.GetValueOrDefault("picture", double.NaN)), 1000, "ms to the first picture");
            yield return new(later.Min(start => start.GetValueOrDefault("playable", double.NaN)), 3000, "ms to the camp");
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    static Dictionary<string, double> Begin(string folder)
    {
        using var game = Itself.Start("start-game", folder);
        var told = new Dictionary<string, double>();
        while (game.StandardOutput.ReadLine() is { } line)
            if (line.Split(' ') is [var what, var time] && double.TryParse(time, CultureInfo.InvariantCulture, out var milliseconds)) told[what] = milliseconds;
        game.WaitForExit();
        return told;
    }
}
