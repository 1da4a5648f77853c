/*
 * Draws scenes through Canvases.Draw and compares the names that Mark notes, so that order, alpha
 * and omissions can be read from one string. Drawn empties the list and draws without running a
 * frame, so a change made just before must show at once. The last test measures a canvas in the
 * world instead, by the areas its rects report.
 */
using System.Globalization;
using System.Numerics;
using static Engine.Words;

namespace Engine.Tests;

/// <summary>The order in which canvases are drawn, their alpha, and what is left out.</summary>
public sealed class CanvasTests
{
    readonly List<string> _seen = [];

    /// <summary>Notes its name, and the alpha with which it is drawn.</summary>
    sealed class Mark(List<string> seen, string name) : Drawn
    {
        /// <summary>
        /// The invariant culture keeps the point in "0.5" on machines that write a comma.
        /// </summary>
        internal override void Draw(Batcher to) => seen.Add(to.Alpha == 1 ? name : $"{name} {to.Alpha.ToString("0.##", CultureInfo.InvariantCulture)}");
    }

    SceneObject Named(string name, params ReadOnlySpan<SceneObject?> parts) => new SceneObject(new Mark(_seen, name), parts).Size(100, 100);

    string Drawn()
    {
        _seen.Clear();
        Canvases.Draw(new Batcher());
        return string.Join(", ", _seen);
    }

    [Fact]
    public void Canvases_are_drawn_by_their_orders_then_by_the_tree()
    {
        var inner = new Canvas { Order = 300 }.Holding([Named("arrow")]);
        var plain = new Canvas().Holding([Named("sheet")]);
        var window = new Canvas { Order = 5 }.Holding([Named("window", inner), plain, Named("after")]);
        var hud = new Canvas().Holding([Named("hud")]);
        var cover = new Canvas { Order = 5 }.Holding([Named("cover")]);
        using var game = new HeadlessHost(() => new SceneObject(null, [window, cover, hud]));
        game.Run();
        // hud has no order and comes before the 5s; window and cover share 5 and follow the tree.
        // sheet has no order either and stays within window, while arrow leaves its parent for the
        // end with 300.
        Assert.Equal("hud, window, sheet, after, cover, arrow", Drawn());

        cover.Object.Index = 0;
        Assert.Equal("hud, cover, window, sheet, after, arrow", Drawn());
        inner.Order = int.MaxValue;
        Assert.Equal("hud, cover, window, sheet, after, arrow", Drawn());
        inner.Order = -1;
        Assert.Equal("arrow, hud, cover, window, sheet, after", Drawn());
        inner.Order = null;
        Assert.Equal("hud, cover, window, arrow, sheet, after", Drawn());
        // Under hud the sheet is still drawn when the window canvas is switched off, while the
        // rest of the window goes, arrow included. The object of arrow's canvas stays awake all
        // the same.
        plain.Object.MoveUnder(hud);
        window.Enabled = false;
        Assert.Equal("hud, sheet, cover", Drawn());
        Assert.True(inner.Object.IsAwake);
    }

    [Fact]
    public void Alpha_and_masks_apply_to_a_canvas_with_its_own_order()
    {
        // 900 from the centre is far beyond the mask, which reaches 200 to each side, so far is
        // missing even though its canvas has an order of its own.
        var far = Named("far").At(Side.Centre, 900, 0);
        var group = new CanvasGroup { Alpha = .5f };
        var window = Layers([Named("sheet", new Canvas { Order = 9 }.Holding([Named("raised"), far]))]).Size(400, 300).With(group, new Mask());
        using var game = new HeadlessHost(() => new Canvas().Holding([window, Named("beside")]));
        game.Run();
        Assert.Equal("sheet 0.5, beside, raised 0.5", Drawn());
        group.Alpha = 0;
        Assert.Equal("beside", Drawn());
    }

    [Fact]
    public void A_canvas_in_the_world_is_as_large_as_its_content_and_stands_at_its_place()
    {
        // 51.2 units make one in the world: 102.4 wide is 2, and the column's 20 + 82.4 = 102.4 is
        // 2 high. Centred on y 1, its upper edge lies at 2.
        var bar = Layers([]).Size(102.4f, 20);
        var bubble = new WorldCanvas().Holding([Column(0, [bar, Layers([]).Size(51.2f, 82.4f)])]);
        var bird = new SceneObject(null, [bubble]) { Position = new(3, 1, 0) };
        using var game = new HeadlessHost(() => new SceneObject(null, [new Camera(), bird]));
        game.Run();
        Assert.Equal(new Vector3(3, 1, 0), bubble.Object.WorldPosition);
        Assert.Equal(new Vector2(2, 2), bubble.Object.Rect.WorldArea.Size);
        Assert.Equal(2, bar.Rect.WorldArea.Size.X, .001f);
        Assert.Equal(2, bar.Rect.WorldArea.Max.Y, .001f);
        bird.Position = default;
        Assert.Equal(1, bar.Rect.WorldArea.Max.Y, .001f);
    }
}
