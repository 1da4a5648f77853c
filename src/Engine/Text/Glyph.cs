namespace Engine;

/// <summary>What of a letter is drawn: itself, the line round it, or that line with the same again a little lower.</summary>
enum GlyphPart : byte { Face, Outline, Shaded }

/// <summary>One letter as a picture: its code point, weight, size in pixels, what of it, and by how many quarters of a pixel it stands to the right.</summary>
readonly record struct Glyph(int Rune, bool Thin, float Pixels, GlyphPart Part = GlyphPart.Face, byte Shift = 0)
{
    /// <summary>Not a letter: a plain white area, for lines under and marks behind letters.</summary>
    internal const int Plain = -1;
}
