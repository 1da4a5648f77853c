namespace Engine;

/// <summary>One note of a piece: it slides through its pitches, in half tones, of which 69 is the A of 440 Hz. Force goes from 0 to 1, pan from -1 to 1.</summary>
readonly record struct Note(Instrument Instrument, double Start, double Length, double[] Pitches, double Force, double Pan, uint Seed)
{
    /// <summary>When the last of it is so much softer than it began.</summary>
    internal double End(double decibels)
    {
        var longest = 0.0;
        foreach (var partial in Instrument.Partials) longest = Math.Max(longest, Lasts(partial, decibels));
        foreach (var partial in Instrument.Noise) longest = Math.Max(longest, Lasts(partial, decibels));
        return Start + longest;
    }

    /// <summary>Seconds until a partial is so much softer than the note.</summary>
    internal double Lasts(Partial partial, double decibels) =>
        partial.Fade > 0 ? Fade(partial) * Math.Max(.1, (decibels + partial.Level) / 60) : Length + Instrument.Release;

    /// <summary>Seconds until a partial has lost 60 dB: written for C5, longer for low notes, shorter for high ones.</summary>
    internal double Fade(Partial partial) => partial.Hertz > 0 ? partial.Fade : partial.Fade * Math.Sqrt(523 / Hertz(Pitches[0]));

    internal static double Hertz(double pitch) => 440 * Math.Pow(2, (pitch - 69) / 12);
}
