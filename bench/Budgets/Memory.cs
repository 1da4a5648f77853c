using System.Diagnostics;

namespace Bench.Budgets;

/// <summary>Memory after ten minutes in the full camp. Every tenth frame is drawn.</summary>
sealed class Memory : Budget
{
    const int Seconds = 600;

    public override IEnumerable<Line> Measure()
    {
        Stage.Open();
        WholeCamp.Open();
        // The game does the same behind its cover, which is missing here.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        for (var i = 0; i < Seconds * 6; i++)
        {
            Stage.Frame();
            for (var j = 0; j < 9; j++) Stage.GameFrame();
        }
        using var self = Process.GetCurrentProcess();
        yield return new(self.WorkingSet64 / 1e6, 350, "MB resident");
    }
}
