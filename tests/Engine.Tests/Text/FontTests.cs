namespace Engine.Tests;

public sealed class FontTests
{
    [Fact]
    public void Letters_that_no_font_has_are_boxes_and_named_once()
    {
        var (handler, lines) = (Log.Handler, new List<string>());
        Log.Handler = (_, text, _) => lines.Add(text);
        try
        {
            for (var rune = 0x10F000; rune < 0x10F010; rune++)
            {
                Assert.InRange(Fonts.Width(rune, thin: false), .5f, 1);
                using var box = Fonts.Draw(new(rune, false, 20), out _);
                Assert.InRange(box!.Height, 14, 16);
            }
        }
        finally { Log.Handler = handler; }
        Assert.Contains("U+10F000", Assert.Single(lines));
    }

    [Fact]
    public void An_outline_reaches_round_the_letter_and_its_shadow_below_it()
    {
        using var face = Fonts.Draw(new('H', false, 40), out var corner);
        using var outline = Fonts.Draw(new('H', false, 40, GlyphPart.Outline), out var wider);
        using var shaded = Fonts.Draw(new('H', false, 40, GlyphPart.Shaded), out _);
        Assert.Equal((5, 5), ((int)(corner.X - wider.X), (int)(wider.Y - corner.Y)));
        Assert.InRange(outline!.Width - face!.Width, 9, 11);
        Assert.Equal((outline.Width, outline.Height + 3), (shaded!.Width, shaded.Height));
    }
}
