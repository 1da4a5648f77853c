using Config.Tests;

namespace Game.Tests.Cameras;

/// <summary>The view of a place of 40 × 20 units in a window of 1280 × 720, moved by hand.</summary>
public sealed class CameraTests : IDisposable
{
    readonly CameraBehaviour _camera = new(new Camera());
    readonly HeadlessHost _game;

    public CameraTests()
    {
        Tables.FillAll(Path.Combine(AppContext.BaseDirectory, "content", "Configs"));
        _game = new(() => new SceneObject(_camera, [_camera.Camera]));
        _camera.Configurate(new() { PublicStartZoomFromTo = new(5), CameraBoundOffset = new(20, 10) });
        new LevelBecamePlayableEvent(true).Invoke();
    }

    Vector2 Place => new(_camera.Object.Position.X, _camera.Object.Position.Y);

    public void Dispose()
    {
        GameLevelManager.Reset();
        _game.Dispose();
    }

    [Fact]
    public void The_field_follows_the_hand_after_a_few_pixels()
    {
        Drag(new(640, 360), new(645, 360));
        Assert.Equal(default, Place);
        Drag(new(640, 360), new(568, 360), isHeld: true);
        Assert.Equal(1, Place.X, .2f);
    }

    [Fact]
    public void A_throw_glides_on_and_ends_inside_the_place()
    {
        Drag(new(900, 360), new(500, 360));
        var released = Place.X;
        _game.Run(.5f);
        Assert.True(Place.X > released);
        for (var i = 0; i < 4; i++) Drag(new(1200, 600), new(100, 100));
        _game.Run(8);
        Assert.InRange(_camera.Camera.View.Max.X, 15, 20.001f);
        Assert.InRange(_camera.Camera.View.Max.Y, 5, 10.001f);
    }

    [Fact]
    public void The_wheel_stops_at_both_ends_and_a_wide_window_keeps_the_middle()
    {
        for (var i = 0; i < 30; i++) _game.Pinch(1.1f);
        _game.Run(1);
        Assert.Equal(4, _camera.Camera.Size);
        for (var i = 0; i < 30; i++) _game.Pinch(.9f);
        _game.Run(1);
        Assert.Equal(10, _camera.Camera.Size);
        _game.Resize(4000, 400);
        Drag(new(900, 100), new(500, 100));
        _game.Run();
        Assert.Equal(0, Place.X);
    }

    [Fact]
    public void The_wheel_turns_round_what_the_pointer_shows()
    {
        Vector2 pointer = new(900, 500);
        _game.Point(pointer, false);
        var shown = _camera.Camera.ToWorld(pointer);
        _game.Pinch(1.1f);
        Assert.InRange(_camera.Camera.Size, 4.51f, 4.99f);
        _game.Run(1);
        Assert.Equal(4.5f, _camera.Camera.Size, .001f);
        Assert.Equal(0, Vector3.Distance(shown, _camera.Camera.ToWorld(pointer)), .001f);
    }

    [Fact]
    public void While_something_is_carried_only_the_edges_scroll()
    {
        _camera.IsLockedByActor = true;
        Drag(new(600, 360), new(700, 360), isHeld: true);
        Assert.Equal(default, Place);
        _game.Point(new(64, 360), true);
        var before = Place.X;
        _game.Run(1);
        Assert.Equal(-3, Place.X - before, .1f);
        new ActorTapEvent(null!, 1).Invoke();
        Assert.False(_camera.IsLockedByActor);
    }

    [Fact]
    public void A_padlock_holds_the_view_and_says_so_at_once_and_to_whoever_pulls_at_it()
    {
        var padlock = new CameraLockButton { _cameraBehaviour = _camera };
        Scene.AllOpen[0].Root.Add(new Canvas().Holding([padlock.At(BottomRight)]));
        var hint = padlock.Object.FindBelow<ButtonHint>()!;
        _game.Tap(padlock);
        Assert.True(hint.Object.Active);
        _game.Run(4);
        Assert.False(hint.Object.Active);
        Drag(new(900, 360), new(500, 360));
        Assert.Equal((default, true), (Place, hint.Object.Active));
        _game.Tap(padlock);
        Drag(new(900, 360), new(500, 360));
        Assert.NotEqual(default, Place);
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1280, 800)]
    [InlineData(960, 600)]
    [InlineData(1024, 768)]
    [InlineData(960, 1080)]
    [InlineData(2560, 1080)]
    public void A_level_opens_with_its_whole_island_between_the_buttons(int width, int height)
    {
        const int RightOfQuests = 112, BelowCounters = 57;
        // From the middle of a tile to its corners, to the top of a bubble on it, and to the lower end of its earth.
        const float HalfTile = 1.25f, Bubble = 1.75f, Earth = 1.1f;
        AssetCatalogue.List();
        _game.Resize(width, height);
        var levels = Store.Find<LevelsCatalog>("Levels/LevelsCatalog")!;
        Assert.All(DrawnPlaces.Levels().Keys, id =>
        {
            var level = levels.GetLevel(id)!.LoadLevelPreset()!;
            GameLevelManager.CurLevelInstance = level;
            _camera.Configurate(level.LevelData);
            _camera.Camera.Size = _camera.ArrivalSize;
            var tiles = level.MapData.Tiles.ConvertAll(tile => GridInfo.Isometric.ToWorld(tile.position));
            var low = _camera.Camera.ToScreen(new(tiles.Min(tile => tile.X) - HalfTile, tiles.Min(tile => tile.Y) - Earth, 0));
            var high = _camera.Camera.ToScreen(new(tiles.Max(tile => tile.X) + HalfTile, tiles.Max(tile => tile.Y) + Bubble, 0));
            Assert.InRange(low.X, RightOfQuests * Screen.Scale, width);
            Assert.InRange(high.X, 0, width);
            Assert.InRange(low.Y, 0, height);
            Assert.InRange(high.Y, 0, height - BelowCounters * Screen.Scale);
        });
    }

    void Drag(Vector2 from, Vector2 to, bool isHeld = false)
    {
        _game.Point(from, true);
        for (var i = 1; i <= 6; i++) _game.Point(Vector2.Lerp(from, to, i / 6f), true);
        if (!isHeld) _game.Point(to, false);
    }
}
