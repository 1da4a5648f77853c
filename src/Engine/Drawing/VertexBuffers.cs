using Raylib_cs;

namespace Engine;

/// <summary>One vertex attribute: how many numbers, and the offset of the first in bytes.</summary>
readonly record struct VertexAttribute(int Numbers, int Offset, bool IsBytes = false);

/// <summary>Vertices on the graphics card, in buffers of the size that 16-bit indices reach.</summary>
sealed unsafe class VertexBuffers<T>(VertexAttribute[] parts) where T : unmanaged
{
    const int QuadsInBuffer = ushort.MaxValue / 4;

    /// <summary>A processor draws upright rectangles three times as fast when a call has fewer than 64 triangles.</summary>
    const int QuadsInCall = 30;

    readonly List<(uint Array, uint Buffer)> _buffers = [];
    uint _indices;

    internal void Send(ReadOnlySpan<T> vertices)
    {
        for (var buffer = 0; !vertices.IsEmpty; buffer++)
        {
            if (buffer == _buffers.Count) _buffers.Add(NewBuffer());
            var part = vertices[..Math.Min(vertices.Length, QuadsInBuffer * 4)];
            fixed (T* data = part) Rlgl.UpdateVertexBuffer(_buffers[buffer].Buffer, data, part.Length * sizeof(T), 0);
            vertices = vertices[part.Length..];
        }
    }

    internal void Draw(int first, int quads)
    {
        while (quads > 0)
        {
            var (buffer, start) = Math.DivRem(first, QuadsInBuffer);
            var count = Math.Min(quads, Math.Min(QuadsInCall, QuadsInBuffer - start));
            Rlgl.EnableVertexArray(_buffers[buffer].Array);
            Rlgl.DrawVertexArrayElements(start * 6, count * 6, null);
            (first, quads) = (first + count, quads - count);
        }
    }

    (uint, uint) NewBuffer()
    {
        var array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        var buffer = Rlgl.LoadVertexBuffer(null, QuadsInBuffer * 4 * sizeof(T), true);
        for (var i = 0; i < parts.Length; i++)
        {
            Rlgl.SetVertexAttribute((uint)i, parts[i].Numbers, parts[i].IsBytes ? Rlgl.UNSIGNED_BYTE : Rlgl.FLOAT, parts[i].IsBytes, sizeof(T), parts[i].Offset);
            Rlgl.EnableVertexAttribute((uint)i);
        }
        if (_indices == 0) _indices = NewIndices(); else Rlgl.EnableVertexBufferElement(_indices);
        Rlgl.DisableVertexArray();
        return (array, buffer);
    }

    static uint NewIndices()
    {
        var indices = new ushort[QuadsInBuffer * 6];
        for (var quad = 0; quad < QuadsInBuffer; quad++)
            for (var i = 0; i < 6; i++) indices[quad * 6 + i] = (ushort)(quad * 4 + "012023"[i] - '0');
        fixed (ushort* data = indices) return Rlgl.LoadVertexBufferElement(data, indices.Length * sizeof(ushort), false);
    }
}
