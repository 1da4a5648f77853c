using System.Diagnostics;
using Engine;
using Gaming.ClientUtilities;
using LocalServices.Cloud;
using Playing;
using Qel.Vo;

namespace Bench.Budgets;

/// <summary>Travels from the camp to a level and back again and again, without covers.</summary>
sealed class Travel : Budget
{
    public override IEnumerable<Line> Measure()
    {
        _ = new GameRun();
        Stage.Open(() => new FieldHost());
        Until(() => FieldHost.IsPlayable);
        var times = new List<double>();
        long early = 0;
        var trips = Tries ?? 100;
        for (var i = 0; i < trips; i++)
        {
            if (i == trips / 5) early = Settled();
            times.Add(GoTo(1 + i % 10));
            times.Add(GoTo(0));
        }
        times.Sort();
        yield return new(times[times.Count * 95 / 100], 1000, $"ms in 95 of 100 ways; half take {times[times.Count / 2]:0}");
        yield return new((Settled() - early) / 1e6, 5, $"MB more after {trips} trips than after {trips / 5}");
    }

    static double GoTo(int level)
    {
        var start = Stopwatch.GetTimestamp();
        var way = SceneManager.LoadScene(new LoadingGameSceneBehaviour(level, ExitLevelState.None));
        Until(() => way.IsCompleted);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    static void Until(Func<bool> isDone)
    {
        for (var i = 0; i < 20_000 && !isDone(); i++) Stage.Frame();
        if (!isDone()) throw new TimeoutException("The place does not open");
    }

    static long Settled()
    {
        for (var i = 0; i < 120; i++) Stage.Frame();
        return GC.GetTotalMemory(forceFullCollection: true);
    }
}
