namespace Engine;

/// <summary>How quads are drawn: as the picture is, in a colour, or with all that a material can do. Most things on the field are as their pictures, and that costs a sixth less.</summary>
enum ShaderKind : byte { Plain, Coloured, Effects }

/// <summary>What quads must share to be drawn by one call. One that covers hides all that is below it, where it is clear too.</summary>
readonly record struct DrawState(ShaderKind Shader, uint Texture, bool Smooth, uint Mask, Box? Clip, bool Covers = false);

/// <summary>Quads that follow one another in the same manner.</summary>
record struct DrawCall(DrawState State, int First, int Count);
