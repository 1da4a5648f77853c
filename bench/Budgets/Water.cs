using Engine;
using Qel.Vo;

namespace Bench.Budgets;

/// <summary>The whole camp while water is poured again and again and land turns green.</summary>
sealed class Water : Budget
{
    // Three more rounds would leave no dry land.
    const int Pours = 6, FramesBetween = 60;

    public override IEnumerable<Line> Measure()
    {
        Stage.Open();
        WholeCamp.Open();
        Pour(Stage.Frame);
        var frames = Pour(Stage.Frame);
        yield return new(frames[frames.Count * 95 / 100], 8.3, $"ms in 95 of 100 frames; half take {frames[frames.Count / 2]:0.0}, the longest {frames[^1]:0.0}");
        var game = Pour(Stage.GameFrame);
        yield return new(game[game.Count * 95 / 100], 2, $"ms of game code in 95 of 100 frames; half take {game[game.Count / 2]:0.00}, the longest {game[^1]:0.0}");
    }

    static List<double> Pour(Action draw)
    {
        var times = new List<double>();
        for (var i = 0; i < Pours; i++)
        {
            Scene.First<WaterHealController>()!.Heal(1500, new(i % 5 - 2, i / 5 - 8));
            times.AddRange(Stage.Time(FramesBetween, draw));
        }
        times.Sort();
        return times;
    }
}
