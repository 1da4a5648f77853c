/*
 * Checks the size that Text.Measure gives against letter widths worked out by hand, and that this
 * size can be handed back as the allowed width. The first test measures without a limit, the
 * second with one.
 */
using System.Numerics;

namespace Engine.Tests;

public sealed class MeasureTests
{
    // Uses the widths of the letters in the font files, where a letter is 2048 high.
    [Theory]
    [InlineData("", 16, false, 0, 1)]
    [InlineData("0000", 22, false, 4 * 1200, 1)]
    [InlineData("0000", 22, true, 4 * 1171, 1)]
    [InlineData("00  ", 22, false, 2 * 1200, 1)]
    [InlineData("0\n000\r\n00", 36, false, 3 * 1200, 3)]
    [InlineData("<color=#099EC3><u>00</u></color>0", 36, false, 3 * 1200, 1)]
    public void A_text_is_as_large_as_its_letters(string content, float size, bool thin, float length, int rows)
    {
        // The width is rounded up to whole pixels, the height is not: four letters of 1200 at size
        // 22 give 4800 / 2048 * 22 = 51.56, so 52, and one row is 22 * 1.3 = 28.6 high. Empty
        // content still has one row, spaces at the end add no width, and \r\n breaks the line
        // once.
        var text = new Text { Content = content, Size = size, Thin = thin };
        Assert.Equal(new Vector2(MathF.Ceiling(length / 2048 * size), rows * size * 1.3f), text.Measure());
    }

    [Fact]
    public void A_text_that_got_the_size_it_asked_for_keeps_its_lines()
    {
        var text = new Text { Content = "A duck walks to and fro, and this text wraps where its width ends.", Size = 17 };
        for (var width = 60; width < 700; width += 7)
        {
            // A measured width that was a little too small would push the last word of the longest
            // line down when it is used as the limit, and the second measurement would be higher.
            var wanted = text.Measure(width);
            Assert.True(wanted.X <= width, $"{wanted.X} in {width}");
            Assert.Equal(wanted, text.Measure(wanted.X));
        }
    }
}
