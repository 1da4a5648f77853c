namespace Engine;

/// <summary>The part of a letter to draw: the letter itself, its outline, or the outline with its shadow.</summary>
enum GlyphPart : byte { Face, Outline, Shaded }

/// <summary>Identifies the picture of a letter: code point, weight, size in pixels, part, and its shift to the right in quarters of a pixel.</summary>
readonly record struct Glyph(int Rune, bool Thin, float Pixels, GlyphPart Part = GlyphPart.Face, byte Shift = 0)
{
    /// <summary>Stands for a plain white area, used for underlines and selections.</summary>
    internal const int Plain = -1;

    /// <inheritdoc/>
    public override int GetHashCode() => BitConverter.SingleToInt32Bits(Pixels) * 31 + (Rune << 5 | (int)Part << 3 | Shift << 1 | (Thin ? 1 : 0));
}
