/*
 * Tests culling: a Culler sorts things into square groups by position, asks an ICullingHandler
 * which groups are visible, and switches things on or off when that changes. The first tests use
 * the fakes Window and Thing to set what is seen and to record the calls. The later ones use a
 * real camera, first with CameraCullingHandler alone and then through CullingManager in a running
 * game.
 */
namespace Core.Tests.Geometry;

public sealed class CullingTests
{
    sealed class Window : ICullingHandler
    {
        public Box Seen;

        public bool IsVisible(Box rectangle) => rectangle.Crosses(Seen);
    }

    /// <summary>
    /// Writes down each switch as "+" or "-", so a test sees superfluous calls as well as the
    /// state. IsOn follows the last call and is false before the first.
    /// </summary>
    sealed class Thing(float x, float y, float width, float height) : ICullable
    {
        public string Calls = "";

        public Box Rectangle => Area(x, y, width, height);
        public bool IsOn => Calls.EndsWith('+');

        public void OnCullingEnable() => Calls += "+";

        public void OnCullingDisable() => Calls += "-";
    }

    static Box Area(float x, float y, float width, float height) => new(new(x, y), new(x + width, y + height));

    [Theory]
    [InlineData(2, 2, 1, 1, "0,0 0,1 1,0 1,1")]            // its far corner touches four groups
    [InlineData(-.5f, -.5f, .2f, .2f, "-1,-1")]
    [InlineData(0, 100000, 1, 1, "0,33333")]                // far away, where unused copies are kept
    public void AThingJoinsEveryGroupThatItTouches(float x, float y, float width, float height, string groups)
    {
        // Groups are 3 wide and high, and an edge counts as touching: a thing from 2 to 3 is in
        // groups 0 and 1 on both axes. Indices round down, so -.5 falls into group -1.
        var culler = new Culler(new Window(), 3, 3);
        culler.Register(new Thing(x, y, width, height));
        Assert.Equal(groups, string.Join(' ', culler.Groups.Select(group => $"{group.IndexX},{group.IndexY}")));
        Assert.All(culler.Groups, group => Assert.Equal(new(group.IndexX * 3, group.IndexY * 3), group.Rectangle.Min));
    }

    [Fact]
    public void A_thing_is_on_while_any_of_its_groups_is_seen()
    {
        var window = new Window { Seen = Area(0, 0, 3, 3) };
        var culler = new Culler(window, 3, 3);
        Thing near = new(1, 1, 1, 1), between = new(2, 1, 2, 1), far = new(7, 1, 1, 1);
        foreach (var thing in new[] { near, between, far }) culler.Register(thing);
        Assert.True(near.IsOn && between.IsOn && far.IsOn);          // all are on until the first update

        culler.Update();
        Assert.Equal((true, true, false), (near.IsOn, between.IsOn, far.IsOn));

        (near.Calls, between.Calls, far.Calls) = ("", "", "");
        // With nothing changed, neither another update nor registering the same thing twice may
        // call anybody.
        culler.Update();
        culler.Register(near);
        Assert.Equal("", near.Calls + between.Calls + far.Calls);

        // From 3 to 8 the window sees groups 1 and 2. That switches near off, while between stays
        // on through its second group.
        window.Seen = Area(3, 0, 5, 3);                              // touches only the edge of the first group
        culler.Update();
        Assert.Equal((false, true, true), (near.IsOn, between.IsOn, far.IsOn));

        var late = new Thing(1, 2, .5f, .5f);
        // The group it joins is already out of sight, so it is switched off at once and not at the
        // next update.
        culler.Register(late);
        Assert.Equal("-", late.Calls);
        // A thing that is let go is left switched on, and later updates no longer reach it.
        culler.Deregister(late);
        Assert.Equal("-+", late.Calls);
        window.Seen = default;
        culler.Update();
        Assert.True(late.IsOn);

        var stranger = new Thing(0, 0, 1, 1);
        culler.Deregister(stranger);
        Assert.Equal("+", stranger.Calls);
    }

    [Fact]
    public void The_camera_is_asked_again_when_it_has_moved_enough()
    {
        var handler = new CameraCullingHandler();
        // Without a camera there is nothing to ask, even when an update is forced.
        using (new HeadlessHost(() => new SceneObject())) Assert.False(handler.PreUpdate(true));

        var camera = new Camera { Size = 3 };
        using var game = new HeadlessHost(() => camera);
        game.Run();
        Assert.Equal([true, false, true], new[] { handler.PreUpdate(false), handler.PreUpdate(false), handler.PreUpdate(true) });
        // Distance is measured from the last place reported as moved: .2 is too little, .4 is
        // enough, and .6 is again only .2 further on.
        Assert.Equal([false, true, false], new[] { .2f, .4f, .6f }.Select(x => Moved(() => camera.Object.Position = new(x, 0, 0))));
        Assert.True(Moved(() => camera.Size = 3.2f));

        // The camera sees 3.2 up and down, and the handler adds 1.5.
        Assert.True(handler.IsVisible(Area(0, 4.6f, 1, 1)));
        // 3.2 + 1.5 = 4.7, so an area that begins at 4.8 is just outside.
        Assert.False(handler.IsVisible(Area(0, 4.8f, 1, 1)));

        bool Moved(Action move)
        {
            move();
            return handler.PreUpdate(false);
        }
    }

    [Fact]
    public void The_field_follows_the_camera_once_it_is_played()
    {
        var (camera, manager) = (new Camera { Size = 3 }, new CullingManager());
        using var game = new HeadlessHost(() => Layers([camera, manager]));
        game.Run();
        Thing tile = new(0, 0, 1, 1), cloud = new(40, 0, 1, 1);
        CullingManager.Instance!.RegisterTile(tile);
        CullingManager.Instance.RegisterStatic(cloud);
        game.Run();
        // Until Activate is called the cloud stays on, although it is 40 away from the camera.
        Assert.True(tile.IsOn && cloud.IsOn);

        manager.Activate();
        game.Run();
        Assert.Equal((true, false), (tile.IsOn, cloud.IsOn));
        camera.Object.Position = new(40, 0, 0);
        game.Run();
        Assert.Equal((false, true), (tile.IsOn, cloud.IsOn));

        // The frame after this lets the manager go, which must clear the static Instance.
        manager.Object.Destroy();
        game.Run();
        Assert.Null(CullingManager.Instance);
        Assert.Empty(game.Errors);
    }
}
