using System.Numerics;
using static Engine.Words;

namespace Engine.Tests;

public sealed class HoleTests
{
    [Theory]
    [InlineData("as it is", true)]
    [InlineData("in a group that fades", false)]
    [InlineData("half clear", false)]
    [InlineData("turned", false)]
    [InlineData("grey", false)]
    [InlineData("asleep", false)]
    [InlineData("on a canvas that is switched off", false)]
    [InlineData("in the world", false)]
    [InlineData("cut to a strip", false)]
    public void An_opaque_panel_hides_what_is_behind_its_middle(string state, bool hides)
    {
        var panel = new Picture { Sprite = new("ui-panel"), Slice = 56, IsOpaque = true }.Size(912, 512);
        var group = new CanvasGroup();
        var place = Layers([panel]).With(group);
        Canvas canvas = state == "in the world" ? new WorldCanvas() : new Canvas();
        switch (state)
        {
            case "in a group that fades": group.Alpha = .5f; break;
            case "half clear": panel.Alpha = .5f; break;
            case "turned": panel.Object.Angles = new(0, 0, 1); break;
            case "grey": panel.Material = Material.Grey; break;
            case "asleep": panel.Object.Active = false; break;
            case "on a canvas that is switched off": canvas.Enabled = false; break;
            case "cut to a strip": place.Size(912, 10).Attach(new Mask()); break;
        }
        using var game = new HeadlessHost(() => Layers([new Camera(), canvas.Holding([place])]));
        game.Run();
        Assert.Equal(hides ? new Occluder(new(new(240, 160), new(1040, 560))) : null, Canvases.FindOccluder());
    }

    [Theory]
    [InlineData(0, 0, 100, 50)]
    [InlineData(-200, -100, 1000, 800)]
    [InlineData(150, 150, 1000, 800)]
    public void The_pieces_of_a_cut_quad_cover_the_rest_once_with_the_same_texels(float x, float y, float width, float height)
    {
        var hole = new Box(new(100, 100), new(400, 300));
        // Mirrored, so that the texture runs in the other direction.
        var (quad, texels) = (Quad.Of(new(new(x + width, y), new(x, y + height))), Quad.Texels(new(new(10, 20), new(110, 70))));
        var pieces = new Occluder(hole).Around(quad, new Box[4]).ToArray();
        var all = new Box(new(x, y), new(x + width, y + height));
        if (pieces.Length == 0) pieces = [all];

        for (var at = new Vector2(-195, -95); at.Y < 800; at = at.X < 1200 ? at with { X = at.X + 50 } : new(-195, at.Y + 50))
            Assert.Equal(all.Contains(at) && !hole.Contains(at) ? 1 : 0, pieces.Count(piece => piece.Contains(at)));
        foreach (var piece in pieces)
        {
            var corner = Occluder.Texels(Quad.Of(piece), quad, texels).A;
            Assert.Equal(110 - (piece.Min.X - x) / width * 100, corner.X, .01f);
            Assert.Equal(70 - (piece.Min.Y - y) / height * 50, corner.Y, .01f);
        }
    }
}
