namespace Engine;

/// <summary>The part of a letter to draw: the letter itself, its outline, or the outline with its shadow.</summary>
enum GlyphPart : byte { Face, Outline, Shaded }

/// <summary>Identifies the picture of a letter: code point, weight, size in pixels, part, and its shift to the right in quarters of a pixel. Packed into one number, because thousands are looked up in a frame.</summary>
readonly record struct Glyph
{
    /// <summary>Stands for a plain white area, used for underlines and selections.</summary>
    internal const int Plain = 0x1FFFFF;

    readonly ulong _all;

    internal Glyph(int rune, bool thin, float pixels, GlyphPart part = GlyphPart.Face, int shift = 0) =>
        _all = (ulong)BitConverter.SingleToUInt32Bits(pixels) << 32 | (uint)(rune << 5 | (int)part << 3 | shift << 1 | (thin ? 1 : 0));

    internal int Rune => (int)((uint)_all >> 5);
    internal bool Thin => (_all & 1) != 0;
    internal float Pixels => BitConverter.UInt32BitsToSingle((uint)(_all >> 32));
    internal GlyphPart Part => (GlyphPart)(_all >> 3 & 3);
    internal int Shift => (int)(_all >> 1 & 3);
}
