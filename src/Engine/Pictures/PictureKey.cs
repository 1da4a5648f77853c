namespace Engine;

/// <summary>One drawing of a picture: all of it, a named group, or one run of a puppet's part (less than 0: the group); for how many pixels a unit, and whether it will turn.</summary>
readonly record struct PictureKey(Sprite Sprite, string? Part, int Run, float Sharpness, bool Turns)
{
    internal PictureKey(Sprite sprite, string? part, float sharpness, bool turns) : this(sprite, part, -1, sharpness, turns) { }

    internal SvgPiece? Piece => Run < 0 ? null : new(Part!, Run);

    /// <summary>Asked for each picture in each frame, so it reads a few letters only.</summary>
    public override int GetHashCode()
    {
        var (name, hash) = (Sprite.Name, BitConverter.SingleToInt32Bits(Sharpness) ^ Run);
        hash = hash * 31 + name.Length * 7 + name[^1];
        hash = hash * 31 + name[name.Length / 2] * 7 + name[0];
        if (name.Length > 2) hash = hash * 31 + name[^3];
        if (Part is { Length: > 0 }) hash = hash * 31 + Part.Length * 7 + Part[^1] + Part[0] * 131;
        if (Sprite.Palette is { Length: > 0 } palette) hash = hash * 31 + palette.Length + palette[palette.Length / 2];
        return hash * 2 + (Turns ? 1 : 0);
    }
}
