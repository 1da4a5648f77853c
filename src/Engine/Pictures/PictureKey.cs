namespace Engine;

/// <summary>Identifies a drawing: the whole picture, a named group, or with Run from 0 on a piece of a puppet; its pixels per unit, and whether it will turn.</summary>
readonly record struct PictureKey(Sprite Sprite, string? Part, int Run, float Sharpness, bool Turns)
{
    internal PictureKey(Sprite sprite, string? part, float sharpness, bool turns) : this(sprite, part, -1, sharpness, turns) { }

    internal SvgPiece? Piece => Run < 0 ? null : new(Part!, Run);

    /// <inheritdoc/>
    public override int GetHashCode()
    {
        var hash = Sprite.GetHashCode() * 31 + (BitConverter.SingleToInt32Bits(Sharpness) ^ Run);
        if (Part is { Length: > 0 }) hash = hash * 31 + Part.Length * 7 + Part[^1] + Part[0] * 131;
        return hash * 2 + (Turns ? 1 : 0);
    }
}
