namespace Engine;

/// <summary>The shader that quads need. Most things on the field are Plain, which costs a sixth less than Coloured.</summary>
enum ShaderKind : byte { Plain, Coloured, Effects }

/// <summary>The state that quads must share to be drawn by one call. Covers replaces what is below, even where the texture is transparent.</summary>
readonly record struct DrawState(ShaderKind Shader, uint Texture, bool Smooth, uint Mask, Box? Clip, bool Covers = false);

/// <summary>Consecutive quads with the same state.</summary>
record struct DrawCall(DrawState State, int First, int Count);
