using System.Numerics;
using Engine;

namespace Engine.Tests;

public sealed class SceneTests
{
    static readonly List<string> _lines = [];

    public SceneTests() => _lines.Clear();

    class Diary(string name) : Component
    {
        public string Name => name;
        protected override void OnCreated() => _lines.Add($"{name} created");
        protected override void OnDisabled() => _lines.Add($"{name} disabled");
        protected override void OnDestroyed() => _lines.Add($"{name} destroyed");
    }

    sealed class Guest(string name) : Diary(name)
    {
        [Inject] public string? Place { get; private set; }
    }

    sealed class Installer(string place) : Component, IInstaller
    {
        public void Install(Container container) => container.Add(place);
    }

    static void List() => Store.Add<SceneObject>(new Dictionary<string, Func<SceneObject>>
    {
        ["camp"] = () => new SceneObject(new Installer("camp"), [new Diary("tent"), new Guest("traveller") { Object = { Survives = true } }]),
        ["level"] = () => new SceneObject(new Installer("level"), [new Guest("rock")]),
        ["window"] = () => new Guest("window"),
    });

    [Fact]
    public void A_scene_opens_after_all_but_survivors_are_destroyed_and_fills_these_anew()
    {
        List();
        using var game = new HeadlessHost(() => new SceneObject());
        Scene.Open("camp");
        game.Run();
        var (tent, traveller) = (Scene.First<Diary>()!, Scene.First<Guest>()!);
        var stepped = 0;
        traveller.Run(Count());
        tent.Run(Count());
        _lines.Clear();

        Scene.Open("level");
        Assert.Empty(_lines);
        game.Run();

        Assert.Equal(["tent disabled", "tent destroyed", "rock created"], _lines);
        var level = Assert.Single(Scene.AllOpen);
        Assert.Equal("level", level.Name);
        Assert.False(tent.IsAlive());
        Assert.Equal("level", traveller.Place);
        Assert.Same(level, traveller.Object.Scene);
        stepped = 0;
        game.Run();
        Assert.Equal(1, stepped);
        Assert.Empty(game.Errors);

        IEnumerator<Wait> Count()
        {
            while (true)
            {
                stepped++;
                yield return Wait.Frame;
            }
        }
    }

    [Fact]
    public void A_scene_beside_another_shares_its_container_and_closes_alone()
    {
        List();
        using var game = new HeadlessHost(() => new SceneObject());
        Scene.Open("level");
        Scene.OpenBeside("window");
        game.Run();
        var window = Scene.AllOpen[1];
        Assert.Equal("level", window.Root.FindBelow<Guest>()!.Place);

        window.Close();
        game.Run();
        Assert.Equal(["rock created", "window created", "window disabled", "window destroyed"], _lines);
        Assert.Equal("level", Assert.Single(Scene.AllOpen).Container.Get<string>());
    }

    [Fact]
    public void A_scene_that_is_not_listed_is_named_and_the_open_one_stays()
    {
        using var game = new HeadlessHost(() => new Diary("tent"));
        Assert.Contains("\"cmap\"", Record.Exception(() => { Scene.Open("cmap"); })!.Message);
        game.Run();
        Assert.NotNull(Scene.First<Diary>());
    }

    [Fact]
    public void A_delayed_destruction_waits_for_game_time()
    {
        var diary = new Diary("egg");
        using var game = new HeadlessHost(() => new SceneObject(null, [diary]));
        diary.Object.Destroy(.5f);
        Clock.Stopped = true;
        game.Run(1);
        Assert.True(diary.IsAlive());
        Clock.Stopped = false;
        game.Run(.6f);
        Assert.False(diary.IsAlive());
        Assert.False(diary.Object.IsAlive());
        diary.Object.Active = false;            // harmless from now on
        diary.Object.Active = true;
        Assert.Equal(["egg created", "egg disabled", "egg destroyed"], _lines);
        Assert.True(diary.Run(Enumerable.Repeat(Wait.Frame, 9).GetEnumerator()).IsOver);
    }

    [Theory]
    [InlineData(0, 1, 1, 0)]
    [InlineData(30, 2, 2, 0)]
    [InlineData(30, -2, 2, 0)]
    [InlineData(-50, 1, 1, 180)]
    public void A_part_that_moves_to_another_parent_stays_where_and_as_it_is_seen(float turn, float scaleX, float scaleY, float mirror)
    {
        var near = new SceneObject { Position = new(1, 2, 3), Angles = new(0, 0, 20), Scale = new(2, 2, 1) };
        var far = new SceneObject { Position = new(-4, 1, 0), Angles = new(0, mirror, turn), Scale = new(scaleX, scaleY, 1) };
        var bird = new SceneObject { Position = new(.5f, .5f, 1), Angles = new(0, 0, 15), Scale = new(-.5f, .5f, 1) };
        near.Add(bird);
        using var game = new HeadlessHost(() => new SceneObject(null, [near, far]));
        var (place, corner) = (bird.WorldPosition, Vector2.Transform(new(3, 1), bird.Placement));

        bird.MoveUnder(far);

        Assert.Equal(4, bird.WorldPosition.Z);
        Assert.Equal(0, Vector3.Distance(place, bird.WorldPosition), 1e-4f);
        Assert.Equal(0, Vector2.Distance(corner, Vector2.Transform(new(3, 1), bird.Placement)), 1e-4f);

        var local = bird.Position;
        bird.MoveUnder(near, keepWorldPlace: false);
        Assert.Equal(local, bird.Position);
        Assert.Throws<InvalidOperationException>(() => near.MoveUnder(bird));
    }

    [Fact]
    public void Angles_in_the_world_add_those_above_and_a_mirror_turns_them_round()
    {
        var bird = new SceneObject { Angles = new(0, 180, 0) };
        var parent = new SceneObject(null, [bird]) { Angles = new(0, 0, 30) };
        Assert.Equal(0, Vector3.Distance(new(0, 180, -30), bird.WorldAngles), 1e-3f);
        bird.WorldAngles = new(0, 0, 75);
        Assert.Equal(0, Vector3.Distance(new(0, 0, 45), bird.Angles), 1e-3f);
        parent.Angles = new(0, 180, 0);
        Assert.Equal(0, Vector3.Distance(new(0, 180, 45), bird.WorldAngles), 1e-3f);
    }

    sealed class Walker : Component, IFrame, ILateFrame
    {
        public void OnFrame() => Object.Position += new Vector3(.01f, 0, 0);
        public void OnLateFrame() { }
    }

    [Fact]
    public void A_frame_of_five_thousand_objects_makes_no_garbage()
    {
        using var game = new HeadlessHost(() => new SceneObject(null, [.. Enumerable.Range(0, 5000).Select(i => (SceneObject)new Walker())]));
        Scene.First<Walker>()!.Run(Wait());
        Routine.Start(Wait());
        for (var i = 0; i < 5; i++) Loop.Frame(1 / 60f);

        GC.Collect();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 60; i++) Loop.Frame(1 / 60f);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        static IEnumerator<Wait> Wait()
        {
            while (true) yield return Engine.Wait.Frame;
        }
    }
}
