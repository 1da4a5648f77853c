using System.Runtime.InteropServices;

namespace Engine;

/// <summary>One corner on its way to the graphics card: pixels of the screen, pixels of the texture, premultiplied colour.</summary>
[StructLayout(LayoutKind.Sequential)]
struct Vertex(Vector2 place, Vector2 texel, uint colour)
{
    internal Vector2 Place = place, Texel = texel;
    internal uint Colour = colour;
}

/// <summary>A corner of something that is grey, gold, flat, dissolving or shining.</summary>
[StructLayout(LayoutKind.Sequential)]
struct EffectVertex(Vertex vertex, Vector2 inside, Vector2 maskTexel, EffectValues values)
{
    internal Vertex Vertex = vertex;
    internal Vector2 Inside = inside, MaskTexel = maskTexel;
    internal EffectValues Values = values;
}

/// <summary>What a material does beyond multiplying, as the program reads it.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly record struct EffectValues(uint Light, uint Flat, uint Shares, float Reveal, float Shine);

/// <summary>Corners that grow in number without garbage; four make a quad.</summary>
sealed class VertexList<T> where T : unmanaged
{
    T[] _all = new T[1024];

    internal int Quads { get; private set; }

    internal ReadOnlySpan<T> All => _all.AsSpan(0, Quads * 4);

    /// <summary>Room for one more quad.</summary>
    internal Span<T> Next()
    {
        var first = Quads++ * 4;
        if (first == _all.Length) Array.Resize(ref _all, _all.Length * 2);
        return _all.AsSpan(first, 4);
    }

    internal void Clear() => Quads = 0;
}
