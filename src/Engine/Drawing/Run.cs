namespace Engine;

/// <summary>How the quads of a run are drawn.</summary>
enum Program : byte { Plain }

/// <summary>Quads that follow one another and share everything but their corners, so that one call draws them.</summary>
record struct Run(Program Program, uint Texture, bool Smooth, Box? Clip, int First, int Count)
{
    internal readonly bool Continues(in Run other) =>
        Program == other.Program && Texture == other.Texture && Smooth == other.Smooth && Clip == other.Clip && other.First + other.Count == First;
}
