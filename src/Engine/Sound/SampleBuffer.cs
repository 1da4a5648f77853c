using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Two channels of samples for rendering. Uses native memory, because music needs a lot of it for a short time.</summary>
sealed unsafe class SampleBuffer(int length) : IDisposable
{
    readonly float* _samples = (float*)NativeMemory.AllocZeroed((nuint)length * 2, sizeof(float));

    internal int Length => length;
    internal Span<float> Left => new(_samples, length);
    internal Span<float> Right => new(_samples + length, length);

    /// <summary>Adds a note at its time. Samples beyond the end continue at the beginning.</summary>
    internal void Add(ReadOnlySpan<float> note, double start, double pan, double level)
    {
        var (right, left) = Math.SinCos((1 + pan) * Math.PI / 4);
        for (var at = (int)(start * Recording.Rate) % length; !note.IsEmpty; at = 0)
        {
            var now = note[..Math.Min(note.Length, length - at)];
            Add(now, Left.Slice(at, now.Length), (float)(left * level));
            Add(now, Right.Slice(at, now.Length), (float)(right * level));
            note = note[now.Length..];
        }
    }

    public void Dispose() => NativeMemory.Free(_samples);

    static void Add(ReadOnlySpan<float> note, Span<float> to, float level)
    {
        var i = 0;
        for (var lanes = Vector<float>.Count; i <= note.Length - lanes; i += lanes)
        {
            var sum = new Vector<float>(to[i..]) + new Vector<float>(note[i..]) * level;
            sum.CopyTo(to[i..]);
        }
        for (; i < note.Length; i++) to[i] += note[i] * level;
    }
}
