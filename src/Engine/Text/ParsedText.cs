using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

/// <summary>The letters and pictures of a text without its tags, and the rules to break them into lines. All lengths are for letters of height 1.</summary>
sealed class ParsedText
{
    /// <summary>Distance between lines; baseline from the line's foot; half the height of capitals.</summary>
    internal const float LineHeight = 1.3f, Foot = .293f, Middle = .357f;

    /// <summary>How much a line may exceed the available width.</summary>
    internal const float Tolerance = .01f;

    /// <summary>Height of pictures between letters.</summary>
    internal const float PictureHeight = 1.2f;

    const int ShortEnding = 3;

    static readonly Tags _tags = new();

    readonly List<TextToken> _tokens = [];
    readonly List<Style> _styles = [];
    readonly List<Sprite> _sprites = [];
    bool _thin;

    internal ReadOnlySpan<TextToken> Tokens => CollectionsMarshal.AsSpan(_tokens);

    /// <summary>The styles of the text. The first one is plain.</summary>
    internal ReadOnlySpan<Style> Styles => CollectionsMarshal.AsSpan(_styles);

    /// <summary>Width of the longest line when nothing is broken.</summary>
    internal float Length { get; private set; }

    /// Number of lines when nothing is broken.
    internal int Rows { get; private set; }

    internal Sprite Picture(int rune) => _sprites[-1 - rune];

    internal float Width(int rune) => Fonts.Width(rune, _thin);

    /// <summary>Parses a text. Without tags, every character is taken literally.</summary>
    internal void Read(string content, bool thin, bool hasTags)
    {
        _tokens.Clear();
        _styles.Clear();
        _sprites.Clear();
        _styles.Add(default);
        _thin = thin;
        _tags.Begin();
        (Length, Rows) = (0, 1);
        var (length, style) = (0f, 0);
        for (var i = 0; i < content.Length;)
        {
            var at = i;
            if (hasTags && content[i] == '<' && _tags.Read(content.AsSpan(i)) is > 0 and var tag)
            {
                i += tag;
                if (_tags.Sprite is { } sprite) length += Add(sprite, at, style);
                else style = Number(_tags.Style);
                continue;
            }
            var rune = Next(content, ref i);
            if (rune == '\n')
            {
                _tokens.Add(new(rune, at, 0, style));
                (length, Rows) = (0, Rows + 1);
                continue;
            }
            if (rune < ' ' && rune != '\t' || IsAccent(rune) && Join(rune)) continue;
            var width = Fonts.Width(rune, thin);
            _tokens.Add(new(rune, at, width, style));
            length += width;
            if (length > Length && !Breaks.IsBlank(rune)) Length = length;
        }
    }

    /// <summary>Breaks the text into lines of this width. False when a word is wider than a line.</summary>
    internal bool Break(float width, List<Line> lines)
    {
        lines.Clear();
        width += Tolerance;
        var tokens = Tokens;
        var whole = true;
        var (first, length, inked) = (0, 0f, 0f);
        Line? chance = null;
        for (var i = 0; i < tokens.Length; i++)
        {
            var rune = tokens[i].Rune;
            if (rune == '\n')
            {
                lines.Add(new(first, i, inked));
                Begin(i + 1);
                continue;
            }
            if (i > first && Breaks.IsBetween(i > first + 1 ? tokens[i - 2].Rune : 0, tokens[i - 1].Rune, rune) && (chance == null || !IsEnding(i))) Consider(i, tokens[i - 1].Rune);
            if (length + tokens[i].Width > width && i > first && !Breaks.IsBlank(rune))
            {
                whole &= chance != null;
                lines.Add(chance ?? new(first, i, inked));
                Begin(lines[^1].End);
                i = first - 1;
                continue;
            }
            length += tokens[i].Width;
            if (!Breaks.IsBlank(rune)) inked = length;
        }
        lines.Add(new(first, tokens.Length, inked));
        return whole && (tokens.Length == 0 || inked <= width);

        void Begin(int token) => (first, length, inked, chance) = (token, 0, 0, null);

        void Consider(int next, int last)
        {
            if (last != Breaks.SoftHyphen) chance = new(first, next, inked);
            else if (inked + Width('-') is var parted && parted <= width) chance = new(first, next, parted, '-');
        }
    }

    // Whether a few letters after a hyphen end a word here, as in “ouvre-le”. They stay on its line if the line can be broken elsewhere.
    bool IsEnding(int token)
    {
        var end = token;
        while (end < Tokens.Length && Breaks.IsWord(Tokens[end].Rune)) end++;
        return Tokens[token - 1].Rune is '-' or 0x2010 && end - token <= ShortEnding;
    }

    /// <summary>Cuts a line off and ends it with an ellipsis.</summary>
    internal Line Cut(Line line, float width)
    {
        var tokens = Tokens;
        var dots = Width('…');
        var (end, length) = (line.First, 0f);
        while (end < line.End && length + tokens[end].Width + dots <= width + Tolerance) length += tokens[end++].Width;
        while (end > line.First && (Breaks.IsBlank(tokens[end - 1].Rune) || tokens[end - 1].Rune is '.' or ',')) length -= tokens[--end].Width;
        return new(line.First, end, length + dots, '…');
    }

    // Replaces half of a surrogate pair, which is no letter alone.
    static int Next(string content, ref int i)
    {
        var first = content[i++];
        if (!char.IsSurrogate(first)) return first;
        return char.IsHighSurrogate(first) && i < content.Length && char.IsLowSurrogate(content[i]) ? char.ConvertToUtf32(first, content[i++]) : Rune.ReplacementChar.Value;
    }

    static bool IsAccent(int rune) => rune is >= 0x300 and <= 0x36F;

    // Combines an accent with the letter before it, when there is a character for both.
    bool Join(int accent)
    {
        if (_tokens.Count == 0 || _tokens[^1].Rune is < 'A' or > char.MaxValue) return false;
        var joined = $"{(char)_tokens[^1].Rune}{(char)accent}".Normalize();
        if (joined.Length > 1) return false;
        _tokens[^1] = _tokens[^1] with { Rune = joined[0] };
        return true;
    }

    int Number(Style style)
    {
        if (style == default) return 0;
        _styles.Add(style);
        return _styles.Count - 1;
    }

    float Add(Sprite sprite, int at, int style)
    {
        var size = Atlas.Trimmed(sprite, null).Size;
        var width = size.Y > 0 ? size.X / size.Y * PictureHeight : PictureHeight;
        _sprites.Add(sprite);
        _tokens.Add(new(-_sprites.Count, at, width, style));
        return width;
    }
}
