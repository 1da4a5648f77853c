using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The finished samples of a sound: 16 bits, left and right in turn. Music takes megabytes, which lie in native memory so that they can be freed at its end.</summary>
sealed unsafe class Recording : IDisposable
{
    internal const int Rate = 44100;

    /// <summary>Loudness of all sounds without a setting of their own, in LUFS.</summary>
    const double CommonLoudness = -20;

    short* _samples;
    int _voices;

    internal Recording(ReadOnlySpan<short> samples) : this(samples.Length / 2) => samples.CopyTo(Room);

    Recording(int length)
    {
        Length = length;
        _samples = (short*)NativeMemory.Alloc((nuint)length * 2, sizeof(short));
    }

    /// <summary>Number of samples per channel.</summary>
    internal int Length { get; }

    internal ReadOnlySpan<short> Samples => Room;

    /// <summary>Whether the mixer may still read it.</summary>
    internal bool IsHeard => Volatile.Read(ref _voices) > 0;

    Span<short> Room => new(_samples, Length * 2);

    /// <summary>Counts a voice that begins (1) or has ended (-1).</summary>
    internal void Count(int voice) => Interlocked.Add(ref _voices, voice);

    public void Dispose()
    {
        NativeMemory.Free(_samples);
        _samples = null;
    }

    /// <summary>Renders a piece on the current thread. The result is always the same.</summary>
    internal static Recording Of(Piece piece)
    {
        var (notes, seconds) = piece.Notes();
        var room = piece.Settings.Number("room", .12);
        var length = piece.Loops ? seconds : notes.Max(note => note.End(Tone.Silence)) + 1;
        using SampleBuffer dry = new((int)(Rate * length)), wet = new((int)(Rate * length));
        var buffer = new float[notes.Max(Tone.Samples)];
        foreach (var note in notes)
        {
            var samples = new Tone(note).Play(buffer);
            dry.Add(samples, note.Start, note.Pan, 1);
            wet.Add(samples, note.Start, note.Pan, room * note.Instrument.Room);
        }
        if (room > 0) new Room().AddTo(dry, wet, piece.Loops);
        return Finish(dry, CommonLoudness + piece.Settings.Number("loud", 0), piece.Loops);
    }

    /// <summary>Writes a .wav file.</summary>
    internal void Save(string path)
    {
        using var file = new BinaryWriter(File.Create(path));
        var bytes = MemoryMarshal.AsBytes(Samples);
        file.Write("RIFF"u8);
        file.Write(36 + bytes.Length);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)2);
        file.Write(Rate);
        file.Write(Rate * 4);
        file.Write((short)4);
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(bytes.Length);
        file.Write(bytes);
    }

    // Adjusts the loudness, softens peaks and removes the silence at the end.
    static Recording Finish(SampleBuffer buffer, double loudness, bool loops)
    {
        var left = buffer.Left;
        var right = buffer.Right;
        var gain = (float)Math.Pow(10, (loudness - Loudness(left, right)) / 20);
        var length = left.Length;
        while (!loops && length > 1 && Math.Abs(left[length - 1]) + Math.Abs(right[length - 1]) < .001 / gain) length--;
        var recording = new Recording(length);
        var samples = recording.Room;
        for (var i = 0; i < length; i++)
        {
            var level = loops ? gain : gain * Math.Min(1, (length - 1 - i) / 2000f);
            samples[2 * i] = Soften(left[i] * level);
            samples[2 * i + 1] = Soften(right[i] * level);
        }
        return recording;
    }

    static short Soften(float sample)
    {
        var size = Math.Abs(sample);
        if (size > .6f) sample = Math.Sign(sample) * (.6f + .28f * MathF.Tanh((size - .6f) / .28f));
        return (short)MathF.Round(sample * short.MaxValue);
    }

    // Loudness of the loudest 0.3 s. Frequencies above 2 kHz count 4 dB more, as in ITU-R BS.1770.
    static double Loudness(ReadOnlySpan<float> left, ReadOnlySpan<float> right)
    {
        var window = new double[Rate * 3 / 10];
        var (sum, loudest, lowLeft, lowRight) = (0.0, 0.0, 0.0, 0.0);
        for (int i = 0, at = 0; i < left.Length; i++)
        {
            lowLeft += .17 * (left[i] - lowLeft);
            lowRight += .17 * (right[i] - lowRight);
            var (one, other) = (1.585 * left[i] - .585 * lowLeft, 1.585 * right[i] - .585 * lowRight);
            var energy = one * one + other * other;
            sum += energy - window[at];
            window[at] = energy;
            if (++at == window.Length) at = 0;
            loudest = Math.Max(loudest, sum);
        }
        return 10 * Math.Log10(loudest / window.Length + 1e-12) - .7;
    }
}
