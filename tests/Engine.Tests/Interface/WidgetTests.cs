/*
 * Plays taps, presses and changes of value on buttons, a bar and a drop-down list in a headless
 * game, then checks the calls and the areas that result. Parts are made before the game, so that a
 * test can keep hold of them and change them while it runs. Children that come later in a canvas
 * lie in front, which decides who gets a tap.
 */
using System.Numerics;
using Engine;
using static Engine.Words;

namespace Engine.Tests;

public sealed class WidgetTests
{
    [Fact]
    public void A_covered_button_gets_no_tap()
    {
        int clicks = 0;
        var button = new Button().Size(200, 60);
        var cover = new Picture().Fill().Hidden();
        button.Click += () => clicks++;
        using var game = new HeadlessHost(() => new Canvas().Holding([button, cover]));

        game.Tap(button);
        cover.Object.Active = true;
        game.Tap(button);

        Assert.Equal(1, clicks);
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// The area shrinks to 200 × .94 = 188 while the object's own scale stays 1, so game code can
    /// use that scale without a clash.
    /// </summary>
    [Fact]
    public void A_held_button_shrinks_beside_its_own_size_and_comes_back()
    {
        var button = new Button().Size(200, 60);
        using var game = new HeadlessHost(() => new Canvas().Holding([button]));
        game.Run();
        var middle = Screen.Size / 2;
        for (var i = 0; i < 9; i++) game.Point(middle, true);
        Assert.Equal(188, button.Object.Rect.WorldArea.Size.X, .1f);
        Assert.Equal(Vector3.One, button.Object.Scale);
        game.Point(middle, false);
        game.Run(.1f);
        Assert.Equal(200, button.Object.Rect.WorldArea.Size.X, .1f);
    }

    /// <summary>
    /// At .8 the held button reaches 80 to each side of the middle, while the pointer stays at 98
    /// and so ends up outside it. The click must still count, unless something in front was
    /// switched on during the press; what lies behind does not matter.
    /// </summary>
    [Theory]
    [InlineData("the field", 1)]
    [InlineData("a picture behind it", 1)]
    [InlineData("a lower canvas", 1)]
    [InlineData("a cover that came meanwhile", 0)]
    [InlineData("a window that came meanwhile", 0)]
    public void A_press_on_the_edge_clicks_though_the_button_shrinks_away_from_it(string shown, int expected)
    {
        var clicks = 0;
        var (button, picture) = (new Button { HeldSize = .8f }.Size(200, 60), new Picture().Fill());
        button.Click += () => clicks++;
        using var game = new HeadlessHost(() => shown switch
        {
            "a picture behind it" => new Canvas().Holding([picture, button]),
            "a lower canvas" => Layers([new Canvas { Order = 1 }.Holding([button]), new Canvas().Holding([picture])]),
            "a window that came meanwhile" => Layers([new Canvas { Order = 1 }.Holding([picture.Hidden()]), new Canvas().Holding([button])]),
            _ => new Canvas().Holding([button, picture.Hidden()]),
        });
        var edge = Screen.Size / 2 - new Vector2(98, 0);
        for (var i = 0; i < 20; i++) game.Point(edge, true);
        // The picture is hidden until the button is held, so the press itself still reaches the
        // button.
        if (expected == 0) picture.Object.Active = true;
        game.Point(edge, false);
        Assert.Equal(expected, clicks);
    }

    /// <summary>
    /// The first listener removes itself while the list is being called and the second throws, yet
    /// the last one must hear both presses. Each of the two failures is logged.
    /// </summary>
    [Fact]
    public void Listeners_are_called_in_order_and_may_leave_or_fail()
    {
        var (button, lines) = (new Button(), new List<string>());
        using var game = new HeadlessHost(() => new Canvas().Holding([button]));
        button.Click += Once;
        button.Click += () => throw new InvalidOperationException("no seed");
        button.Click += () => lines.Add("last");
        button.Press();
        button.Press();
        Assert.Equal(["once", "last", "last"], lines);
        Assert.Equal(2, game.Errors.Count);

        void Once()
        {
            lines.Add("once");
            button.Click -= Once;
        }
    }

    /// <summary>
    /// The length is the share of Most times the 200 less a margin of 4 on both sides: 1 of 2 gives
    /// 96, and 2.6 of 2 stops at 192. The left edge stays in place even at length 0.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(.5f, 96)]
    [InlineData(1, 192)]
    [InlineData(1.3f, 192)]
    public void A_bar_is_as_long_as_its_value_between_its_margins(float value, float length)
    {
        var filling = new Picture().Fill(4);
        var changes = new List<float>();
        var bar = Piece(new Slider { Filling = filling, Value = 2 * value, Most = 2 }, [new Picture().Fill(), filling]).Size(200, 30);
        using var game = new HeadlessHost(() => new Canvas().Holding([bar]));
        game.Run();
        Assert.Equal(length, filling.Object.Rect.WorldArea.Size.X, .01f);
        Assert.Equal(Screen.Size.X / 2 - 96, filling.Object.Rect.WorldArea.Min.X, .01f);
        bar.Changed += changes.Add;
        bar.Value = .3f;
        // Setting the same value again must not call the listeners.
        bar.Value = .3f;
        Assert.Equal([.3f], changes);
    }

    /// <summary>
    /// The list hangs from the box's lower edge at 360 − 20 = 340, so its second line reaches from
    /// 300 to 260 and covers part of the button below, which reaches from 330 to 270. A tap on that
    /// line must choose and not go through. A tap outside closes the list and keeps the choice,
    /// after which the button can be reached again.
    /// </summary>
    [Fact]
    public void A_drop_down_opens_over_everything_chooses_and_closes()
    {
        var (made, behind) = (new List<Button>(), 0);
        var caption = new Text();
        var choice = Piece(new DropDown
        {
            Caption = caption,
            Options = ["Spring", "Autumn", "Winter"],
            Line = option =>
            {
                made.Add(new Button().Holding([new Picture().Fill()]).Height(40));
                return made[^1];
            },
        }, [caption]).Size(200, 40);
        var below = new Button().Holding([new Picture().Fill()]).At(Side.Centre, 0, 60).Size(300, 60);
        below.Click += () => behind++;
        using var game = new HeadlessHost(() => new Canvas().Holding([choice, below]));
        game.Run();
        Assert.Equal("Spring", caption.Content);

        game.Tap(choice);
        game.Run();
        Assert.Equal(Screen.Size.Y / 2 - 20, made[0].Object.Rect.WorldArea.Max.Y, .1f);
        game.Tap(made[1]);
        Assert.Equal((1, "Autumn", 0), (choice.Chosen, caption.Content, behind));
        Assert.False(made[1].Object.IsAwake);

        game.Tap(choice);
        game.Tap(new Vector2(5, 5));
        game.Tap(below);
        Assert.Equal((1, 1), (choice.Chosen, behind));
    }
}
