using Engine;
using Gallery;
using Qel.Vo;
using static Engine.Words;
using static Qel.Vo.Look;

namespace Bench.Budgets;

/// <summary>Frame time with a large window over the full camp. What its panel hides is not drawn, so the frames must not take longer.</summary>
sealed class OpenWindow : Budget
{
    public override IEnumerable<Line> Measure()
    {
        var window = new Canvas().Holding([Page("Market", 950, 600, [Row(12, [.. Enumerable.Range(1, 4).Select(Ware)])])]);
        Stage.Open(() => Layers([new Camera { Size = 360 / 51.2f, RestingSizes = [360 / 51.2f] }, Island.Make(side: 24, birds: 60), window]));
        var (open, closed) = (new List<double>(), new List<double>());
        for (var round = 0; round < 12; round++)
        {
            window.Object.Active = round % 2 == 0;
            Stage.Time(20, Stage.Frame);
            (round % 2 == 0 ? open : closed).AddRange(Stage.Time(60, Stage.Frame));
        }
        var (with, without) = (Middle(open), Middle(closed));
        yield return new(with / without, 1.3, $"of a frame without it: {with:0.0} against {without:0.0} ms");
        window.Object.Active = true;
        yield return new(Stage.Garbage(120, Stage.Frame), 0, "bytes of garbage a frame");
    }

    static SceneObject Ware(int number) => Card(new("ui-card-leaf"), [
        Picture(new($"chest-{number}")).At(Side.Top, 0, 20).Size(150, 146),
        Name("Wooden chest").At(Side.Top, 0, 178),
        Note("6 surprises").At(Side.Top, 0, 204),
        LeafButton([Icon(new("icon-coin")), Label("900", 24)]).At(Side.Bottom, 0, 12).Width(172),
    ]);

    static double Middle(List<double> times) => times.Order().ElementAt(times.Count / 2);
}
