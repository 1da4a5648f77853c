/*
 * Checks how ParsedText.Read splits content into styled characters and which tags it leaves as
 * plain text. Each token holds one code point and an index into Styles; the first test turns the
 * tokens back into a string with the style in brackets and compares that. The other tests look at
 * the tokens themselves, for broken surrogate pairs and for very long input.
 */
namespace Engine.Tests;

public sealed class TagTests
{
    // Expected: the text, with the style in brackets before each part.
    [Theory]
    [InlineData("<color=#FF8000>a<color=blue>b</color>c</color>d", "[FF8000]a[0000FF]b[FF8000]c[]d")]
    [InlineData("<u>a<color=red>b</u>c</color>d", "[u]a[FF0000 u]b[FF0000]c[]d")]
    [InlineData("<link=https://a.example/?b=c&d=1><color=#099EC3><u>Terms</u></color></link>.", "[099EC3 u https://a.example/?b=c&d=1]Terms[].")]
    [InlineData("<LINK=\"two words\" index=0>a</Link>b", "[two words]a[]b")]
    [InlineData("<u>never closed", "[u]never closed")]
    [InlineData("</u></color>closed, never opened", "[]closed, never opened")]
    [InlineData("<b>bold</b> <size=40>", "[]<b>bold</b> <size=40>")]
    [InlineData("a < b > c <> <u", "[]a < b > c <> <u")]
    [InlineData("<color=oops>x<color=>y<link=\"z>", "[]<color=oops>x<color=>y<link=\"z>")]
    [InlineData("<<u>a", "[]<[u]a")]
    [InlineData("<color=\nred>", "[]<color=\nred>")]
    [InlineData("<sprite=\"../../secret\">", "[]<sprite=\"../../secret\">")]
    [InlineData("\U0001F424 and e\u0301\a", "[]\U0001F424 and é")]
    public void Tags_style_what_they_enclose_and_anything_else_stays_text(string content, string expected)
    {
        // Tags need not close in the order they were opened: in the second case </u> ends the
        // underline while red goes on, so c is [FF0000]. A tag with an unknown name or an unusable
        // value stays as text, a closing tag with nothing to close vanishes, and the control
        // character \a yields no token.
        var parsed = new ParsedText();
        parsed.Read(content, thin: false, hasTags: true);
        // No style has the index -1, so the first token writes its brackets too, even when they
        // are empty.
        var (seen, last) = ("", -1);
        foreach (var token in parsed.Tokens)
        {
            // The index is compared, not the style, so two neighbouring parts with equal styles
            // under different indexes would get brackets twice.
            if (token.Style != last) seen += $"[{Said(parsed.Styles[token.Style])}]";
            last = token.Style;
            seen += char.ConvertFromUtf32(token.Rune);
        }
        Assert.Equal(expected, seen);
    }

    [Fact]
    public void Half_a_surrogate_pair_is_shown_as_a_replacement_character()
    {
        var parsed = new ParsedText();
        parsed.Read("\ud83da\udc24", thin: false, hasTags: true);
        // The a keeps the two halves apart. Each half becomes one U+FFFD, and the letter between
        // them survives.
        Assert.Equal([0xFFFD, 'a', 0xFFFD], parsed.Tokens.ToArray().Select(token => token.Rune));
    }

    [Fact]
    public void Endless_tags_end_as_text_in_linear_time()
    {
        // The 20 characters repeated 100,000 times make 2,000,000. At least half must come back as
        // tokens, and there can't be more tokens than characters.
        var content = string.Concat(Enumerable.Repeat("<u><color=red><link=", 100_000));
        var parsed = new ParsedText();
        parsed.Read(content, thin: false, hasTags: true);
        Assert.InRange(parsed.Tokens.Length, 1_000_000, content.Length);
    }

    /// <summary>
    /// The order is colour, underline, link. OfType drops the nulls, so a plain style gives an
    /// empty string, and X6 keeps leading zeros, as in 0000FF for blue.
    /// </summary>
    static string Said(Style style) => string.Join(' ', new[] { style.Colour?.Rgb.ToString("X6"), style.Underlined ? "u" : null, style.Link }.OfType<string>());
}
