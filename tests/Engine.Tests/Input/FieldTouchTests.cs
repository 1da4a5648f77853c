/*
 * Drives a pointer, keys and a pinch through headless games and checks what objects with a
 * collider are told and what Input reports after a frame. Point sets the pointer and its button,
 * Tap makes a whole click, and tests that need several presses before one frame fill PendingInput
 * themselves and then call Run. Bird and Keys write to the static _lines, which the tests compare
 * with the expected order of events.
 */
using System.Numerics;
using Engine;

namespace Engine.Tests;

public sealed class FieldTouchTests
{
    static readonly List<string> _lines = [];

    /// <summary>
    /// xUnit makes a new instance for each test, so each begins with an empty list.
    /// </summary>
    public FieldTouchTests() => _lines.Clear();

    sealed class Bird(string name) : Component, ITouched
    {
        public void OnPointerDown(Touch touch) => _lines.Add($"{name} down");
        public void OnPointerHeld(Touch touch) => _lines.Add($"{name} held");
        public void OnPointerUp(Touch touch) => _lines.Add($"{name} up");
        public void OnPointerClick(Touch touch) => _lines.Add($"{name} click");
        public void OnPointerEnter(Touch touch) => _lines.Add($"{name} enter");
        public void OnPointerLeft(Touch touch) => _lines.Add($"{name} left");
    }

    static SceneObject Thing(string name, float x, float y) =>
        new SceneObject(new Bird(name)) { Position = new(x, y, 0), Name = name }.Attach(new Collider { Size = new(1, 1) });

    [Fact]
    public void A_press_is_told_from_its_beginning_to_the_click()
    {
        using var game = new HeadlessHost(() => new SceneObject(null, [new Camera(), Thing("wren", 0, 0)]));
        var wren = Scene.Named("wren")!;
        game.Tap(wren);
        Assert.Equal(["wren enter", "wren down", "wren up", "wren click"], _lines);

        _lines.Clear();
        var middle = Camera.Main!.ToScreen(default);
        game.Point(middle, true);
        game.Point(middle, true);
        Assert.Equal(TouchPhase.Resting, Input.Touches[0].Phase);
        // The press still belongs to the wren when the pointer has moved off it: the wren is told
        // left and then up, but no click. This press brings no enter, as the pointer was already
        // over the wren after the tap.
        game.Point(middle + new Vector2(400, 0), true);
        game.Point(middle + new Vector2(400, 0), false);
        Assert.Equal((TouchPhase.Ended, false), (Input.Touches[0].Phase, Input.Touches[0].BeganOnInterface));
        game.Run();
        Assert.Equal(0, Input.Touches.Length);
        Assert.Equal(["wren down", "wren held", "wren left", "wren up"], _lines);
    }

    [Fact]
    public void An_object_that_moves_along_with_the_panned_field_is_not_clicked()
    {
        using var game = new HeadlessHost(() => new SceneObject(null, [new Camera(), Thing("wren", 0, 0)]));
        var middle = Camera.Main!.ToScreen(default);
        game.Point(middle, true);
        // The camera moves and the pointer follows the origin across the screen, so it does not
        // leave the wren. The click is lost all the same, because the pointer has travelled on the
        // screen.
        Camera.Main.Object.Position = new(-2, 0, 0);
        game.Point(Camera.Main.ToScreen(default), true);
        game.Point(Camera.Main.ToScreen(default), false);
        Assert.Equal(["wren enter", "wren down", "wren held", "wren up"], _lines);
    }

    [Fact]
    public void A_click_within_a_frame_counts_and_one_that_the_window_loses_does_not()
    {
        using var game = new HeadlessHost(() => new SceneObject(null, [new Camera(), Thing("wren", 0, 0)]));
        PendingInput.Pointer = Camera.Main!.ToScreen(default);
        PendingInput.Presses.Add((true, PendingInput.Pointer));
        // Both halves of the click wait for the same frame, but are told apart: the first Run
        // shows Began and the second brings the click.
        PendingInput.Presses.Add((false, PendingInput.Pointer));
        game.Run();
        Assert.Equal(TouchPhase.Began, Input.Touches[0].Phase);
        game.Run();
        Assert.Equal("wren click", _lines[^1]);

        PendingInput.Presses.Add((true, PendingInput.Pointer));
        game.Run();
        App.Focus(false);
        game.Run();
        Assert.Equal(TouchPhase.Cancelled, Input.Touches[0].Phase);
        Assert.Equal("wren up", _lines[^1]);
        game.Run();
        Assert.Equal(0, Input.Touches.Length);
    }

    [Fact]
    public void Many_clicks_during_a_long_frame_do_not_go_on_after_it()
    {
        using var game = new HeadlessHost(() => new SceneObject(null, [new Camera(), Thing("wren", 0, 0)]));
        PendingInput.Pointer = Camera.Main!.ToScreen(default);
        // Even numbers press and odd ones release, so these are 20 clicks, of which two are told.
        // The tap below adds exactly one, which shows that none of the rest is still waiting.
        for (var i = 0; i < 40; i++) PendingInput.Presses.Add((i % 2 == 0, PendingInput.Pointer));
        game.Run(1);
        Assert.Equal(2, _lines.Count(line => line == "wren click"));
        game.Tap(Scene.Named("wren")!);
        Assert.Equal(3, _lines.Count(line => line == "wren click"));
    }

    [Fact]
    public void The_foremost_collider_is_touched_and_one_that_is_off_is_not()
    {
        // back covers y from -0.3 to 0.7 and front from -0.7 to 0.3, so both contain the middle,
        // and the lower one counts as nearer. far begins only at x 2.5.
        using var game = new HeadlessHost(() => new SceneObject(null,
        [
            new Camera(), Thing("back", 0, .2f), Thing("front", 0, -.2f), Thing("far", 3, 0),
        ]));
        var middle = Camera.Main!.ToScreen(default);
        Assert.Equal(["front", "back"], Names(middle));
        Scene.Named("front")!.Find<Collider>()!.Enabled = false;
        Assert.Equal(["back"], Names(middle));
        game.Tap(middle);
        Assert.Equal(["back enter", "back down", "back up", "back click"], _lines);

        static string[] Names(Vector2 screen)
        {
            var names = new List<string>();
            foreach (var hit in Input.HitsAt(screen)) names.Add(hit.Object.Name);
            return [.. names];
        }
    }

    [Fact]
    public void Keys_and_the_wheel_last_one_frame()
    {
        using var game = new HeadlessHost(() => new SceneObject(new Keys()));
        game.Type(ConsoleKey.C);
        Assert.Equal(["C down", "C up"], _lines);
        game.Pinch(1.21f);
        Assert.Equal(1.21f, Input.Pinch, 1e-4f);
        game.Run();
        // Pinch is a factor, so without a pinch it is 1 and not 0.
        Assert.Equal(1, Input.Pinch);
    }

    sealed class Keys : Component, IFrame
    {
        public void OnFrame()
        {
            // A key that counted as down for a second frame would add its line twice and break the
            // expected pair.
            if (Input.WentDown(ConsoleKey.C)) _lines.Add("C down");
            if (Input.WentUp(ConsoleKey.C)) _lines.Add("C up");
        }
    }
}
