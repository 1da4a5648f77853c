namespace Engine;

/// <summary>How quads are drawn: with their colour alone, the same over everything below, or with all that a material can do.</summary>
enum Program : byte { Plain, Solid, Effects }

/// <summary>What quads must share to be drawn by one call.</summary>
readonly record struct Manner(Program Program, uint Texture, bool Smooth, uint Mask, Box? Clip);

/// <summary>Quads that follow one another in the same manner.</summary>
record struct Run(Manner Manner, int First, int Count);
