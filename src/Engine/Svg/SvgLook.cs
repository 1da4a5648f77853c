/*
 * Collects the paint properties that apply to a shape. SvgLook is a struct, so each element of the
 * walk changes its own copy and siblings stay unaffected. The walk calls Set from the weakest
 * source to the strongest, and the last value stays.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Fill and stroke, inherited from groups.</summary>
record struct SvgLook()
{
    internal SvgInk Fill = new(SKColors.Black);
    internal SvgInk Stroke = SvgInk.None;
    internal float Width = 1;
    internal SKStrokeJoin Join = SKStrokeJoin.Miter;
    internal SKStrokeCap Cap = SKStrokeCap.Butt;
    internal float[]? Dashes;
    internal float FillOpacity = 1;

    /// <summary>How far the stroke reaches beyond the shape.</summary>
    internal readonly float Reach => Stroke.IsNone ? 0 : Width / 2;

    /// <summary>
    /// Expects variables to be resolved already. Names that are not listed are ignored.
    /// </summary>
    internal void Set(string name, string value, SvgElement element)
    {
        switch (name)
        {
            case "fill": Fill = SvgInk.Read(value, element); break;
            case "stroke": Stroke = SvgInk.Read(value, element); break;
            case "stroke-width": Width = SvgValue.Number(value); break;
            case "stroke-linejoin": Join = value switch { "round" => SKStrokeJoin.Round, "bevel" => SKStrokeJoin.Bevel, _ => SKStrokeJoin.Miter }; break;
            case "stroke-linecap": Cap = value switch { "round" => SKStrokeCap.Round, "square" => SKStrokeCap.Square, _ => SKStrokeCap.Butt }; break;
            // Skia wants dashes and gaps in pairs, so an odd list is repeated: 5,3,2 becomes
            // 5,3,2,5,3,2.
            case "stroke-dasharray": Dashes = value == "none" ? null : SvgValue.Numbers(value) is var n && n.Length % 2 == 1 ? [.. n, .. n] : n; break;
            case "fill-opacity": FillOpacity = SvgValue.Number(value); break;
        }
    }
}

/// <summary>A colour, a gradient, or nothing.</summary>
readonly record struct SvgInk(SKColor Colour, SvgElement? Gradient = null)
{
    internal static SvgInk None => default;

    /// <summary>
    /// A fully transparent colour counts as nothing too. Gradients carry opaque black, which keeps
    /// them from being taken for nothing.
    /// </summary>
    internal bool IsNone => Colour.Alpha == 0;

    internal static SvgInk Read(string value, SvgElement element)
    {
        if (value == "none") return None;
        if (!value.StartsWith("url(#", StringComparison.Ordinal)) return new(SKColor.TryParse(value, out var colour) ? colour : throw new FormatException($"\"{value}\" is no colour that pictures know."));
        // Cuts sun out of url(#sun).
        var id = value[5..^1];
        return new(SKColors.Black, element.File.Ids.GetValueOrDefault(id) ?? throw new FormatException($"There is no gradient {id}."));
    }
}
