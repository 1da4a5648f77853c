namespace Engine;

/// <summary>Colours of the letters of one style. The shadow repeats the letter, or its outline, a little lower.</summary>
readonly record struct LetterStyle(Colour Face, Colour? Outline, Colour? Shadow, float Alpha)
{
    internal static LetterStyle Of(Text text, Style style)
    {
        var (own, material) = (text.OwnIfAny, style.Material);
        var face = style.Colour ?? text.Colour;
        if (material == null) return new(face, own?.Outline ?? text.Material.Outline, own?.Shadow ?? text.Material.Shadow, 1);
        if (material.Tint is { } tint) face = face.Times(Colour.White.Towards(tint, material.TintShare ?? 1));
        return new(face, material.Outline, material.Shadow, material.Alpha ?? 1);
    }
}
