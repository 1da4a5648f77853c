using System.Numerics;

namespace Engine.Tests;

public sealed class FittingTests
{
    // At size 20, a digit is 11.7 wide and a line 26 high.
    [Theory]
    [InlineData("12345", 60, 26, 0, true, 20, "12345")]
    [InlineData("1234567890", 60, 26, 0, false, 20, "123…")]
    [InlineData("12 345 678", 80, 26, 0, false, 20, "12 34…")]
    [InlineData("12 34. 678 9", 80, 26, 0, false, 20, "12 34…")]
    [InlineData("12 34 56 78 90", 60, 52, 0, true, 20, "12 34|56 7…")]
    [InlineData("12 34 56 78 90", 60, 45, 0, true, 20, "12 34|56 7…")]
    [InlineData("1234567890", 88, 26, 10, true, 15, "1234567890")]
    [InlineData("1234567890", 88, 26, 10, false, 15, "1234567890")]
    [InlineData("1234567890", 60, 26, 18, false, 18, "1234…")]
    [InlineData("12 34 56 78", 60, 40, 10, true, 16, "12 34|56 78")]
    [InlineData("12 34 56 7", 90, 52, 0, true, 20, "12 34|56 7")]
    [InlineData("12345\n67", 0, 0, 10, true, 20, "12345|67")]
    public void A_text_shrinks_before_it_is_cut(string content, float width, float height, float least, bool wraps, float size, string expected)
    {
        var text = new Text { Content = content, Size = 20, LeastSize = least, Wraps = wraps };
        var parsed = new ParsedText();
        parsed.Read(content, thin: false, hasTags: true);
        var layout = new TextLayout();
        layout.Set(parsed, text, new(Vector2.Zero, new(width, height)));

        var (seen, line) = ("", 0);
        foreach (var spot in layout.Spots)
        {
            if (spot.Line != line) seen += "|";
            line = spot.Line;
            seen += (char)spot.Rune;
        }
        Assert.Equal((size, expected), (layout.Size, seen));
    }

    [Fact]
    public void A_link_is_found_under_its_letters()
    {
        var text = new Text { Content = "See <link=terms>the terms</link> or <link=privacy>privacy</link>", Size = 40 };
        using var game = new HeadlessHost(() => new SceneObject(null, [new Camera(), text]));
        game.Run();
        var width = text.Measure().X;
        var found = new List<string?>();
        for (var x = -width / 2 - 10; x < width / 2 + 10; x += 4)
            if (text.LinkAt(new(640 + x, 360)) is var link && (found.Count == 0 || found[^1] != link)) found.Add(link);
        Assert.Equal([null, "terms", null, "privacy", null], found);
        Assert.Null(text.LinkAt(new(640, 400)));
    }
}
