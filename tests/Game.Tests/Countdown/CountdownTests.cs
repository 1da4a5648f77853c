using Game.Tests.Data;

namespace Game.Tests.Countdown;

/// <summary>A level with a time limit.</summary>
public sealed class CountdownTests : PlayerTests
{
    static int BestTime => GameLevelManager.GetPlayerLevelData()!.BestTime;

    CountdownTimeItem Begin(float limit)
    {
        var clock = new CountdownTimeItem();
        OpenScene.Place(new SceneObject(new Canvas(), [clock]));
        clock.SetTime(limit, limit);
        new LevelBecamePlayableEvent(true).Invoke();
        return clock;
    }

    static string Shown(CountdownTimeItem clock) => clock.Object.All<Text>(asleepToo: false)[0].Content;

    [Fact]
    public void Only_a_won_level_has_a_best_time()
    {
        GoTo(6);
        Player.LevelsModel.GetOrCreateLevelData(6);
        var left = new List<int>();
        this.On<CountdownTickEvent>(e => left.Add((int)e.SecondsLeft));

        var lost = Begin(5);
        Assert.Equal("00:05", Shown(lost));
        Game.Run(4.1f);
        Assert.Equal([4, 3, 2, 1, 0], left);
        lost.Stop();
        lost.Stop();
        Game.Run(2);
        Assert.Equal((0, 5), (BestTime, left.Count));

        // With bought time the level goes on, and it is won.
        new ResourceUpdateEvent(ResourceType.Time, 30).Invoke();
        Assert.Equal(30, left[^1]);
        Game.Run(5);
        lost.Stop();
        Assert.Equal(9, BestTime);
        lost.Object.Destroy();
        Game.Run();

        foreach (var (seconds, best) in new[] { (7.5f, 7), (8.5f, 7) })
        {
            var won = Begin(60);
            Game.Run(seconds);
            won.Stop();
            Assert.Equal(best, BestTime);
            won.Object.Destroy();
            Game.Run();
        }
        EventObserversDisposer.ClearEventObservers(this);
    }

    [Fact]
    public void The_last_second_is_no_longer_than_the_others()
    {
        var isOver = false;
        this.On<CountdownTickEvent>(e => isOver |= e.SecondsLeft <= 0);
        Begin(2);
        Game.Run(1.9f);
        Assert.False(isOver);
        Game.Run(.2f);
        Assert.True(isOver);
        EventObserversDisposer.ClearEventObservers(this);
    }
}
