using Game.Tests.Data;

namespace Game.Tests.Analytics;

public sealed class StatisticsTests : PlayerTests, IDisposable
{
    void IDisposable.Dispose()
    {
        Statistics.Reset();
        Dispose();
    }

    [Fact]
    public void Milestones_are_told_once_also_after_a_restart()
    {
        Start();
        Statistics.EventAcc("merge", 8, true);
        Statistics.EventAcc("merge", 45, true);
        Statistics.EventAcc("merge", 45, true);
        Assert.Equal(["merge10", "merge50"], Statistics.SentEvents);
        Game.Run(61);
        Statistics.Save();
        Statistics.Reset();
        Start();
        Statistics.Event("merge10", isUniq: true);
        Assert.Equal(["merge10", "merge50", "playtime1"], Statistics.SentEvents);
        Assert.Equal((98, 1), (Statistics.AccumData["merge"], Statistics.PlaytimeMinute));
        Assert.Empty(Game.Errors);
    }

    static void Start()
    {
        foreach (var id in (string[])["merge10", "merge50", "lvl-5"]) Statistics.AddEventData(id, accum: true, "");
        Statistics.AddEventData("playtime1", accum: false, "");
        Statistics.Initialize();
    }
}
