/*
 * Drives a list inside a scroll view with a simulated pointer and wheel, and reads how far its
 * content has moved. The constructor builds the list, Open puts it on a canvas, and Drag presses
 * and moves the pointer, so a test must release it itself. xUnit makes a new instance for each
 * test, so the clicks and the scroll position begin afresh. Twenty lines of 50 make 1000 in a view
 * of 200, which leaves a way of 800.
 */
using System.Numerics;
using Engine;
using static Engine.Words;

namespace Engine.Tests;

public sealed class ScrollTests
{
    readonly List<int> _clicks = [];
    readonly Button[] _lines;
    readonly Scroll _scroll;

    /// <summary>A list of twenty lines of height 50 in a view of height 200.</summary>
    public ScrollTests()
    {
        _lines = [.. Enumerable.Range(0, 20).Select(Line)];
        _scroll = Scroll(Column(0, [.. _lines.Select(line => line.Object)])).Size(300, 200);
    }

    Button Line(int number)
    {
        var line = new Button().Holding([new Picture().Fill()]).Height(50);
        line.Click += () => _clicks.Add(number);
        return line;
    }

    HeadlessHost Open() => new(() => new Canvas().Holding([_scroll]));

    /// <summary>
    /// Counts how far the content has moved up: 0 at the beginning of the list, 800 at its end,
    /// negative when pulled beyond the beginning.
    /// </summary>
    float Top => _scroll.Content.Position.Y;

    /// <summary>
    /// Moves in equal steps, one for each frame, and leaves the pointer pressed. Fewer frames for
    /// the same way mean a faster drag.
    /// </summary>
    void Drag(HeadlessHost game, Vector2 from, Vector2 way, int frames = 10)
    {
        game.Point(from, true);
        for (var i = 1; i <= frames; i++) game.Point(from + way * i / frames, true);
    }

    [Fact]
    public void A_drag_moves_the_content_with_the_pointer_and_clicks_nothing()
    {
        using var game = Open();
        game.Tap(_lines[1]);
        Assert.Equal([1], _clicks);

        var middle = Screen.Size / 2;
        Drag(game, middle, new(0, 100));
        Assert.Equal(100, Top, 1f);
        // Holding still lets the speed of the drag die away; released at once, the content would
        // glide on and miss the 100.
        for (var i = 0; i < 30; i++) game.Point(middle + new Vector2(0, 100), true);
        game.Point(middle + new Vector2(0, 100), false);
        game.Run(.5f);
        Assert.Equal(100, Top, 1f);
        Assert.Equal([1], _clicks);

        // With the content moved by 100, the middle of the screen lies on the border of two lines.
        // The 10 puts both the press and the tremble well inside one line.
        middle.Y += 10;
        game.Point(middle, true);
        game.Point(middle + new Vector2(0, 5), true);       // a tremble is no drag
        game.Point(middle + new Vector2(0, 5), false);
        Assert.Equal(2, _clicks.Count);
    }

    /// <summary>
    /// The throw must glide at least 100 further and rest before the end at 800, after which Moved
    /// falls silent. A pull of 150 beyond the beginning moves the content by less than the pointer,
    /// and letting go brings it back to exactly 0.
    /// </summary>
    [Fact]
    public void A_throw_glides_to_rest_and_a_pull_beyond_the_end_comes_back()
    {
        var moves = 0;
        _scroll.Moved += () => moves++;
        using var game = Open();
        Drag(game, Screen.Size / 2, new(0, 80), frames: 4);
        game.Point(Screen.Size / 2 + new Vector2(0, 80), false);
        var released = Top;
        game.Run(4);
        Assert.InRange(Top, released + 100, 799);
        Assert.Equal(default, _scroll.Velocity);
        var rested = moves;
        game.Run(.2f);
        Assert.Equal(rested, moves);

        _scroll.Place = new(0, 1);
        Drag(game, Screen.Size / 2, new(0, -150));
        Assert.InRange(Top, -140, -20);
        game.Point(Screen.Size / 2 - new Vector2(0, 150), false);
        game.Run(1);
        Assert.Equal(0, Top);
    }

    [Fact]
    public void Places_are_shares_of_the_way_and_a_part_can_be_brought_into_view()
    {
        _scroll.Place = new(0, .5f);                        // before anything was measured
        using var game = Open();
        game.Run();
        Assert.Equal(400, Top, .1f);
        Assert.Equal(.5f, _scroll.Place.Y, 1e-3f);

        _scroll.Place = _scroll.PlaceOf(_lines[19]);
        Assert.Equal(800, Top, .1f);
        _scroll.Place = _scroll.PlaceOf(_lines[9]);
        Assert.Equal(9.5f * 50 - 100, Top, .1f);
        _scroll.Place = new(0, 1.5f);
        Assert.Equal(0, Top);
        _scroll.Limited = false;
        _scroll.Place = new(0, 1.5f);
        game.Run(.5f);
        Assert.Equal(-400, Top, .1f);
    }

    [Fact]
    public void The_wheel_turns_the_list_and_not_the_field()
    {
        using var game = Open();
        game.Point(Screen.Size / 2, false);
        game.Pinch(1 / 1.1f);
        // The list has used up the wheel's turn, so the rest of the game reads a factor of 1,
        // which changes nothing.
        Assert.Equal(1, Input.Pinch);
        game.Run(1);
        Assert.InRange(Top, 60, 140);
        game.Pinch(3);
        game.Run(1);
        Assert.Equal(0, Top);
    }

    /// <summary>
    /// The same turn that moves a list up moves a row to the left, hence the negative range.
    /// </summary>
    [Fact]
    public void The_wheel_turns_a_row_too()
    {
        var row = Scroll(Row(0, [.. Enumerable.Range(0, 9).Select(_ => new Picture().Size(100, 100).Object)])).Size(300, 100);
        using var game = new HeadlessHost(() => new Canvas().Holding([row]));
        game.Point(Screen.Size / 2, false);
        game.Pinch(1 / 1.1f);
        game.Run(1);
        Assert.InRange(row.Content.Position.X, -140, -60);
    }

    [Fact]
    public void A_list_can_be_dragged_between_its_lines_too()
    {
        _scroll.Content.Find<Stack>()!.Gap = 40;
        using var game = Open();
        game.Run();
        // Halfway between the centres of two neighbours lies in the gap of 40, where no button
        // takes the press.
        var gap = (_lines[2].Object.Rect.WorldArea.Centre + _lines[1].Object.Rect.WorldArea.Centre) / 2;
        Drag(game, gap, new(0, 100));
        Assert.Equal(100, Top, 1f);
    }

    /// <summary>
    /// The longer direction of the drag decides who moves: −60, 5 goes to the row and 5, 60 to the
    /// list, and the other stays exactly where it was. The run between them lets the row come to
    /// rest before its place is noted.
    /// </summary>
    [Fact]
    public void A_row_inside_a_list_scrolls_sideways_and_the_list_up_and_down()
    {
        var row = Scroll(Row(0, [.. Enumerable.Range(0, 9).Select(_ => new Picture().Size(100, 100).Object)])).Height(100);
        _scroll.Content.Add(row);
        row.Object.Index = 1;
        using var game = Open();
        game.Run();
        var place = row.Object.Rect.WorldArea.Centre;
        Drag(game, place, new(-60, 5));
        Assert.Equal((-60f, 0f), (MathF.Round(row.Content.Position.X), Top));
        game.Point(place, false);
        game.Run(2);
        var at = row.Content.Position.X;
        Drag(game, place, new(5, 60));
        Assert.Equal((at, 60f), (row.Content.Position.X, MathF.Round(Top)));
    }
}
