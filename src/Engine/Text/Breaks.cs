using System.Text;

namespace Engine;

/// <summary>Rules for line breaks.</summary>
static class Breaks
{
    internal const int SoftHyphen = 0xAD, ZeroSpace = 0x200B;

    const string NeverFirst = "!),.:;?]}%»’”…、。，．・：；？！）］｝〉》」』】〕〗〟ー々〻ゝゞヽヾぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ～％";
    const string NeverLast = "([{«‘“（［｛〈《「『【〔〖〝￥＄";

    /// <summary>Spaces that disappear at the end of a line. Non-breaking ones are not included.</summary>
    internal static bool IsBlank(int rune) => rune is ' ' or '\t' or 0x3000 or ZeroSpace or >= 0x2000 and <= 0x200A and not (0x2007 or 0x2009);

    /// <summary>Whether a new line may begin with the last of three consecutive characters.</summary>
    internal static bool IsBetween(int before, int last, int next)
    {
        if (IsBlank(next)) return false;
        if (IsBlank(last) || last == SoftHyphen) return true;
        if (last is '-' or 0x2010 or 0x2013 or 0x2014) return IsWord(before) && IsWord(next);
        if (!StandsAlone(last) && !StandsAlone(next)) return false;
        return last != 0xA0 && next != 0xA0 && !Has(NeverFirst, next) && !Has(NeverLast, last);
    }

    // Chinese and Japanese have no spaces between words; Korean has.
    static bool StandsAlone(int rune) => rune is >= 0x2E80 and <= 0x9FFF or >= 0xF900 and <= 0xFAFF or >= 0xFF01 and <= 0xFF9F or >= 0x20000 and <= 0x3FFFF;

    internal static bool IsWord(int rune) => Rune.IsValid(rune) && Rune.IsLetterOrDigit(new(rune));

    static bool Has(string set, int rune) => rune <= char.MaxValue && set.Contains((char)rune);
}
