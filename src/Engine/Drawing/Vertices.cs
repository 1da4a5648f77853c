using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A vertex: pixels of the target, pixels of the texture, premultiplied colour.</summary>
[StructLayout(LayoutKind.Sequential)]
struct Vertex(Vector2 place, Vector2 texel, uint colour)
{
    internal Vector2 Place = place, Texel = texel;
    internal uint Colour = colour;
}

/// <summary>A vertex for the effect shader.</summary>
[StructLayout(LayoutKind.Sequential)]
struct EffectVertex(Vertex vertex, Vector2 inside, Vector2 maskTexel, EffectValues values)
{
    internal Vertex Vertex = vertex;
    internal Vector2 Inside = inside, MaskTexel = maskTexel;
    internal EffectValues Values = values;
}

/// <summary>The values of a material that the effect shader reads.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly record struct EffectValues(uint Light, uint Flat, uint Shares, float Reveal, float Shine);

/// <summary>A growing list of vertices, four per quad, that is reused without garbage.</summary>
sealed class VertexList<T> where T : unmanaged
{
    T[] _all = new T[1024];

    internal int Quads { get; private set; }

    internal ReadOnlySpan<T> All => _all.AsSpan(0, Quads * 4);

    /// <summary>Adds a quad and returns its four vertices.</summary>
    internal Span<T> Next()
    {
        var first = Quads++ * 4;
        if (first == _all.Length) Array.Resize(ref _all, _all.Length * 2);
        return _all.AsSpan(first, 4);
    }

    internal void Clear() => Quads = 0;
}
