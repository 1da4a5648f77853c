namespace Engine;

// The functions that an input field needs.
partial class Text
{
    const float CaretWidth = 2;

    static readonly Colour _chosen = 0x9FD8F5;

    /// <summary>Set while the text belongs to an input field: tags are ignored, and lines scroll instead of being cut off.</summary>
    internal Typing? Typing { get; set => Set(ref field, value, isRead: false); }

    /// <summary>The index in Content that is nearest to a pixel of the screen.</summary>
    internal int PlaceAt(Vector2 screen)
    {
        if (!TryPlace(screen, out var at)) return 0;
        return PlaceOf(Settle(Covered).TokenAt(Read(), at));
    }

    /// <summary>The index in Content that is some lines below another one.</summary>
    internal int PlaceBelow(int place, int lines)
    {
        var layout = Settle(Covered);
        var at = layout.Before(Read(), TokenOf(place)) - new Vector2(0, (lines * ParsedText.LineHeight - .1f) * layout.Size);
        return PlaceOf(layout.TokenAt(_parsed, at));
    }

    /// <summary>Scrolls until the caret is visible, but not beyond the text.</summary>
    internal void ShowCaret(Typing typing)
    {
        var area = Covered;
        var layout = Settle(area);
        if (area.Size.X <= 0) return;
        var (caret, line) = (layout.Before(Read(), TokenOf(typing.Caret)), ParsedText.LineHeight * layout.Size);
        var (x, y) = (typing.Scrolled.X, typing.Scrolled.Y);
        x += MathF.Max(0, caret.X + CaretWidth - area.Max.X) - MathF.Max(0, area.Min.X - caret.X);
        var foot = caret.Y - ParsedText.Foot * layout.Size;
        y += MathF.Max(0, area.Min.Y - foot) - MathF.Max(0, foot + line - area.Max.Y);
        var most = Vector2.Max(layout.Extent + new Vector2(CaretWidth, 0) - area.Size, Vector2.Zero);
        var scrolled = Vector2.Clamp(new(x, y), Vector2.Zero, most);
        if (scrolled == typing.Scrolled) return;
        typing.Scrolled = scrolled;
        _set = null;
    }

    /// <summary>First and last index in Content of the line that contains this index.</summary>
    internal (int First, int Last) LineAt(int place)
    {
        var (first, end) = Settle(Covered).LineAt(TokenOf(place));
        return (PlaceOf(first), PlaceOf(end));
    }

    // Draws the selection and the caret.
    void Mark(in Pen pen, TextLayout layout, Typing typing)
    {
        var (first, end) = (TokenOf(Math.Min(typing.Caret, typing.Anchor)), TokenOf(Math.Max(typing.Caret, typing.Anchor)));
        const float Foot = -ParsedText.Foot, Head = ParsedText.LineHeight - ParsedText.Foot;
        var spots = layout.Spots;
        for (var i = 0; i < spots.Length; i++)
        {
            if (spots[i].Token < first || spots[i].Token >= end) continue;
            ref readonly var from = ref spots[i];
            while (i + 1 < spots.Length && spots[i + 1].Line == from.Line && spots[i + 1].Token < end) i++;
            pen.Fill(Behind(from, spots[i], Foot, Head, layout.Size), _chosen, 1);
        }
        if (!typing.ShowsCaret) return;
        var caret = new Spot(layout.Before(_parsed, TokenOf(typing.Caret)) - new Vector2(CaretWidth / 2, 0), CaretWidth, 0, 0, 0, 0);
        pen.Fill(Behind(caret, caret, Foot * .9f, Head * .95f, layout.Size), Colour, 1);
    }

    int PlaceOf(int token) => token < Read().Tokens.Length ? _parsed.Tokens[token].At : Content.Length;

    int TokenOf(int place)
    {
        var tokens = Read().Tokens;
        var token = 0;
        while (token < tokens.Length && tokens[token].At < place) token++;
        return token;
    }
}
