namespace Engine;

/// <summary>The shader that quads need. Most things on the field are Plain, which costs a sixth less than Coloured.</summary>
enum ShaderKind : byte { Plain, Coloured, Effects }

/// <summary>The state that quads must share to be drawn by one call. Covers replaces what is below, even where the texture is transparent.</summary>
readonly record struct DrawState(ShaderKind Shader, uint Texture, bool Smooth, uint Mask, Box Clip, bool Covers = false)
{
    /// <summary>The clip area of what is not clipped.</summary>
    internal static readonly Box Everywhere = new(new(float.NegativeInfinity), new(float.PositiveInfinity));

    // Compares in place. The operator copies both first, which takes longer than drawing a letter.
    internal bool Is(in DrawState other) =>
        Texture == other.Texture && Shader == other.Shader && Smooth == other.Smooth && Mask == other.Mask && Covers == other.Covers && Clip.Min == other.Clip.Min && Clip.Max == other.Clip.Max;
}

/// <summary>Consecutive quads with the same state.</summary>
record struct DrawCall(DrawState State, int First, int Count);
