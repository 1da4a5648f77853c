namespace Engine;

/// <summary>How the letters of one style are coloured. A shadow is the same again, a little lower; outlines bring one of their own colour.</summary>
readonly record struct Ink(Colour Face, Colour? Outline, Colour? Shadow, float Alpha)
{
    internal static Ink Of(Text text, Style style)
    {
        var (own, worn) = (text.OwnIfAny, style.Material);
        var face = style.Colour ?? text.Colour;
        if (worn == null) return new(face, own?.Outline ?? text.Material.Outline, own?.Shadow ?? text.Material.Shadow, 1);
        if (worn.Tint is { } tint) face = face.Times(Colour.White.Towards(tint, worn.TintShare ?? 1));
        return new(face, worn.Outline, worn.Shadow, worn.Alpha ?? 1);
    }
}
