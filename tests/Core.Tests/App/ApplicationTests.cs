/*
 * Tests ApplicationWrapper's version arithmetic and texts, and how LoadTime.Init connects a
 * HeadlessHost to the pause and orientation events. The environment and the OnPaused listeners are
 * static and outlive a test, so the tests that change them put them back themselves.
 */
namespace Core.Tests.App;

public sealed class ApplicationTests
{
    /// <summary>
    /// The parts weigh 100000, 1000 and 1: "1.2.3" gives 100000 + 2000 + 3 = 102003. A missing part
    /// or one that is no number counts as 0, and null gives the number of 2.0.0.
    /// </summary>
    [Theory]
    [InlineData("1.2.3", 102003)]
    [InlineData("2.10", 210000)]
    [InlineData("1.x.3", 100003)]
    [InlineData(null, 200000)]
    public void A_version_is_one_number(string? version, int number) => Assert.Equal(number, ApplicationWrapper.VersionStringToNumber(version));

    [Theory]
    [InlineData("1.10.0", "1.9.5", 1)]
    [InlineData("1.2", "1.2.0", 0)]
    [InlineData("1.2.0", "1.2.1", -1)]
    public void Versions_are_compared_part_by_part(string one, string other, int order) => Assert.Equal(order, ApplicationWrapper.StringVersionCompare(one, other));

    [Fact]
    public void Players_see_the_plain_version()
    {
        Assert.Equal("v2.0.0d", ApplicationWrapper.GetFullVersionString());
        ApplicationWrapper.CurEnvironment = ApplicationWrapper.Environmennt.Production;
        try { Assert.Equal("v2.0.0", ApplicationWrapper.GetFullVersionString()); }
        finally { ApplicationWrapper.CurEnvironment = ApplicationWrapper.Environmennt.Development; }
    }

    [Fact]
    public void A_listener_that_fails_keeps_no_other_from_saving()
    {
        var heard = new List<bool>();
        BoolChangedEvent failing = _ => throw new IOException("full"), listening = heard.Add;
        // The failing listener is added first, so the second hears the pause only if the exception
        // is caught for each listener by itself.
        AppLifecycleEventsHandler.OnPaused += failing;
        AppLifecycleEventsHandler.OnPaused += listening;
        using (var game = new HeadlessHost(() => new SceneObject()))
        {
            LoadTime.Init();
            game.Pause(true);
            game.Pause(false);
            Assert.Equal([true, false], heard);
            // One error for each of the two pause changes.
            Assert.Equal(2, game.Errors.Count);
        }
        AppLifecycleEventsHandler.OnPaused -= failing;
        AppLifecycleEventsHandler.OnPaused -= listening;
    }

    [Fact]
    public void A_window_that_stays_turned_is_said_once()
    {
        using var game = new HeadlessHost(() => new SceneObject());
        var (size, turns) = (Screen.Size, 0);
        this.On<ScreenOrientationChangeEvent>(_ => turns++);
        LoadTime.Init();
        game.Run(.1f);
        // Turned and turned back within .1 seconds: the size is the old one again before the
        // change counts, so no event may follow even after a whole second.
        game.Resize(size.Y, size.X);
        game.Run(.1f);
        game.Resize(size.X, size.Y);
        game.Run(1);
        Assert.Equal(0, turns);
        game.Resize(size.Y, size.X);
        game.Run(1);
        Assert.Equal(1, turns);
        EventObserversDisposer.ClearEventObservers(this);
    }
}
