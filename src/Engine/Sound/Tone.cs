namespace Engine;

/// <summary>Renders a note: sine tones that fade or hold, and bands of noise.</summary>
sealed class Tone(Note note)
{
    /// <summary>Number of samples between two updates of pitch and level.</summary>
    const int Block = 64;

    /// <summary>Highest frequency in Hertz. Higher ones are hardly audible and would distort.</summary>
    const double Highest = 17000;

    /// <summary>Decibels by which a note has faded when the rest is inaudible.</summary>
    internal const double Silence = 66;

    readonly Instrument _instrument = note.Instrument;
    readonly double _phase = note.Seed % 100;
    readonly double _force = note.Force * Decibels(note.Instrument.Level);
    readonly double _bright = note.Instrument.Bright * Math.Pow(2, note.Force - .55);       // soft notes sound darker
    readonly bool _moves = note.Pitches.Length > 1 || note.Instrument.Vibrato > 0 || note.Instrument.Drift > 0;

    /// <summary>Renders the note into the buffer and returns the used part.</summary>
    internal Span<float> Play(Span<float> buffer)
    {
        buffer = buffer[..Samples(note)];
        buffer.Clear();
        foreach (var partial in _instrument.Partials) AddTone(buffer, partial);
        foreach (var partial in _instrument.Noise) AddNoise(buffer, partial);
        return buffer;
    }

    /// <summary>Number of samples that a note needs, in whole blocks.</summary>
    internal static int Samples(Note note) => Blocks(note.End(Silence) - note.Start) * Block;

    static int Blocks(double seconds) => (int)(seconds * Recording.Rate) / Block + 1;
    static double Decibels(double level) => Math.Pow(10, level / 20);

    // Rotates a vector, whose sine is the tone. Computes several samples at once, one per SIMD lane.
    void AddTone(Span<float> samples, Partial partial)
    {
        var lanes = Vector<float>.Count;
        var (fade, end) = (note.Fade(partial), Blocks(note.Lasts(partial, Silence)) * Block);
        var (sine, cosine, gain) = (0.0, 1.0, 0.0);
        var (colour, turn) = (0.0, default(Turn));
        for (var from = 0; from < end; from += Block)
        {
            var time = (double)(from + Block) / Recording.Rate;
            if (from == 0 || _moves)
            {
                var (hertz, strength) = Look(partial, time);
                if (hertz > Highest) return;
                colour = strength * (partial.Hertz > 0 ? 1 : Colour(hertz, Hertz(time)));
                turn = new(hertz);
            }
            var target = colour * Envelope(time, fade);
            var slope = (float)((target - gain) / Block);
            var gains = new Vector<float>((float)gain) + Turn.Steps * slope;
            var (s, c) = (new Vector<float>((float)sine), new Vector<float>((float)cosine));
            (s, c) = (s * turn.Cosines + c * turn.Sines, c * turn.Cosines - s * turn.Sines);
            for (var i = from; i < from + Block; i += lanes)
            {
                var place = samples.Slice(i, lanes);
                (new Vector<float>(place) + s * gains).CopyTo(place);
                gains += new Vector<float>(lanes * slope);
                (s, c) = (s * turn.NextCosine + c * turn.NextSine, c * turn.NextCosine - s * turn.NextSine);
            }
            (sine, cosine) = (sine * turn.BlockCosine + cosine * turn.BlockSine, cosine * turn.BlockCosine - sine * turn.BlockSine);
            gain = target;
        }
    }

    // Noise is a rotating vector, like a tone, but each step pushes it at random and shortens it. The faster it shrinks, the wider the band of noise.
    void AddNoise(Span<float> samples, Partial partial)
    {
        var width = 1 / _instrument.Narrow;
        var (fade, end) = (note.Fade(partial), Blocks(note.Lasts(partial, Silence)) * Block);
        var (sine, cosine, last, gain, random) = (0.0, 0.0, 0.0, 0.0, note.Seed);
        var (turnSine, turnCosine, colour) = (0.0, 0.0, 0.0);
        var push = width / int.MaxValue;
        for (var from = 0; from < end; from += Block)
        {
            var time = (double)(from + Block) / Recording.Rate;
            if (from == 0 || _moves)
            {
                (var hertz, colour) = Look(partial, time);
                if (hertz > Highest) return;
                (turnSine, turnCosine) = Math.SinCos(2 * Math.PI * hertz / Recording.Rate);
                var loss = Math.Exp(-Math.PI * width * hertz / Recording.Rate);
                (turnSine, turnCosine) = (turnSine * loss, turnCosine * loss);
            }
            var target = colour * Envelope(time, fade);
            var slope = (target - gain) / Block;
            foreach (ref var sample in samples.Slice(from, Block))
            {
                random = random * 1664525 + 1013904223;
                var pushed = (int)random * push;
                cosine += pushed - last;
                last = pushed;
                (sine, cosine) = (sine * turnCosine + cosine * turnSine, cosine * turnCosine - sine * turnSine);
                sample += (float)(sine * (gain += slope));
            }
            gain = target;
        }
    }

    // Pitch and level of a partial at a moment, including drift.
    (double Hertz, double Strength) Look(Partial partial, double time)
    {
        var drift = _instrument.Drift * (Math.Sin(.9 * time + _phase) + Math.Sin(.37 * time + 2 * _phase)) / 2;
        var hertz = partial.Hertz > 0 ? partial.Hertz : partial.Ratio * Hertz(time);
        return (hertz * Math.Pow(2, drift), _force * Decibels(partial.Level) * Math.Pow(4, drift));
    }

    double Hertz(double time)
    {
        var place = Math.Clamp(time / note.Length, 0, .9999) * (note.Pitches.Length - 1);
        var (from, share) = ((int)place, place % 1);
        var pitch = note.Pitches[from];
        if (share > 0) pitch += (note.Pitches[from + 1] - pitch) * share * share * (3 - 2 * share);
        return Note.Hertz(pitch + _instrument.Vibrato / 100 * Math.Min(1, time * 2) * Math.Sin(32 * time + _phase));
    }

    // The change in level caused by force and body resonances, relative to the lowest partial.
    double Colour(double hertz, double lowest) => Shape(hertz) / Shape(lowest);

    double Shape(double hertz)
    {
        var body = 0.0;
        foreach (var tone in _instrument.Body) body += tone.Level / (1 + 16 * Math.Pow(Math.Log2(hertz / tone.Hertz), 2));
        return Decibels(body) / (1 + Math.Pow(hertz / _bright, 2));
    }

    double Envelope(double time, double fade)
    {
        var rise = time < _instrument.Attack ? Math.Sin(Math.PI / 2 * time / _instrument.Attack) : 1;
        if (fade > 0) return rise * Math.Exp(-6.9 * time / fade);
        return time < note.Length ? rise : rise * Math.Cos(Math.PI / 2 * Math.Min(1, (time - note.Length) / _instrument.Release));
    }

    /// <summary>Rotation of a frequency for one sample, a SIMD vector of samples, and a block.</summary>
    readonly struct Turn
    {
        /// <summary>The sequence 1, 2, 3 …</summary>
        internal static readonly Vector<float> Steps = Vector.CreateSequence(1f, 1f);

        internal readonly Vector<float> Sines, Cosines;
        internal readonly float NextSine, NextCosine;
        internal readonly double BlockSine, BlockCosine;

        internal Turn(double hertz)
        {
            var angle = 2 * Math.PI * hertz / Recording.Rate;
            Span<float> sines = stackalloc float[Vector<float>.Count], cosines = stackalloc float[Vector<float>.Count];
            var (one, other) = Math.SinCos(angle);
            var (sine, cosine) = (0.0, 1.0);
            for (var i = 0; i < sines.Length; i++)
            {
                (sine, cosine) = (sine * other + cosine * one, cosine * other - sine * one);
                (sines[i], cosines[i]) = ((float)sine, (float)cosine);
            }
            (Sines, Cosines) = (new(sines), new(cosines));
            (NextSine, NextCosine) = ((float)sine, (float)cosine);
            (BlockSine, BlockCosine) = Math.SinCos(angle * Block);
        }
    }
}
