/*
 * Parses the small text formats inside pictures and style sheets: declarations, numbers and
 * transformations. Numbers are read with the invariant culture, so a decimal point works under any
 * system language. Transform takes its arguments from Numbers and combines the steps into one
 * matrix.
 */
using System.Globalization;

namespace Engine;

/// <summary>A property of a style sheet or attribute, such as fill with var(--md).</summary>
readonly record struct SvgValue(string Name, string Value)
{
    internal bool IsVariable => Name.StartsWith("--", StringComparison.Ordinal);

    /// <summary>Reads "fill:none;stroke:#fff".</summary>
    internal static SvgValue[] List(string text)
    {
        var values = new List<SvgValue>();
        foreach (var pair in text.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var colon = pair.IndexOf(':');
            // Splits at the first colon only. Pairs without a name or a colon are skipped.
            if (colon > 0) values.Add(new(string.Intern(pair[..colon].TrimEnd()), pair[(colon + 1)..].TrimStart()));
        }
        return [.. values];
    }

    internal static float Number(ReadOnlySpan<char> text) => float.Parse(text.EndsWith("px") ? text[..^2] : text, CultureInfo.InvariantCulture);

    /// <summary>Reads compact lists of numbers: "-24-60 .5.5,3".</summary>
    internal static float[] Numbers(ReadOnlySpan<char> text)
    {
        var numbers = new List<float>();
        for (var at = 0; at < text.Length;)
        {
            if (text[at] is ' ' or ',' or '\n' or '\r' or '\t') { at++; continue; }
            // The first character may be a sign or a point. A second point, or a sign that does
            // not follow an exponent, starts the next number: "-24-60 .5.5,3" gives -24, -60, .5,
            // .5 and 3, while 1e-3 stays whole.
            var (end, hasPoint) = (at + 1, text[at] == '.');
            for (; end < text.Length; end++)
            {
                if (text[end] == '.' && !hasPoint) hasPoint = true;
                else if (!char.IsAsciiDigit(text[end]) && text[end] is not ('e' or 'E') && !(text[end] is '-' or '+' && text[end - 1] is 'e' or 'E')) break;
            }
            numbers.Add(float.Parse(text[at..end], CultureInfo.InvariantCulture));
            at = end;
        }
        return [.. numbers];
    }

    /// <summary>Reads "translate(22 -27) scale(.9)". The last step is applied first.</summary>
    internal static Matrix3x2 Transform(ReadOnlySpan<char> text)
    {
        var all = Matrix3x2.Identity;
        while (text.IndexOf('(') is > 0 and var open)
        {
            var close = text.IndexOf(')');
            // The new step goes on the left, where it acts first. With translate(22 -27)
            // scale(.9), the point 10,0 becomes 9,0 and then 31,-27.
            all = Step(text[..open].Trim(" ,\n\t"), Numbers(text[(open + 1)..close])) * all;
            text = text[(close + 1)..];
        }
        return all;
    }

    /// <summary>
    /// Missing numbers have defaults: scale(.9) acts on both axes, translate(5) only along x, and
    /// rotate(90) turns about the origin.
    /// </summary>
    static Matrix3x2 Step(ReadOnlySpan<char> name, float[] n) => name switch
    {
        "translate" => Matrix3x2.CreateTranslation(n[0], n.Length > 1 ? n[1] : 0),
        "scale" => Matrix3x2.CreateScale(n[0], n.Length > 1 ? n[1] : n[0]),
        "rotate" => Matrix3x2.CreateRotation(n[0] * MathF.PI / 180, n.Length > 2 ? new(n[1], n[2]) : default),
        "matrix" => new(n[0], n[1], n[2], n[3], n[4], n[5]),
        _ => throw new FormatException($"\"{name}\" is no movement that pictures know."),
    };
}
