namespace Engine;

/// <summary>A note of a piece. It glides through its pitches, which are in half tones, with 69 for the A of 440 Hz. Force is 0 to 1, pan -1 to 1.</summary>
readonly record struct Note(Instrument Instrument, double Start, double Length, double[] Pitches, double Force, double Pan, uint Seed)
{
    /// <summary>The second at which the note has faded by this many decibels.</summary>
    internal double End(double decibels)
    {
        var longest = 0.0;
        foreach (var partial in Instrument.Partials) longest = Math.Max(longest, Lasts(partial, decibels));
        foreach (var partial in Instrument.Noise) longest = Math.Max(longest, Lasts(partial, decibels));
        return Start + longest;
    }

    /// <summary>Seconds until a partial is this many decibels softer than the note.</summary>
    internal double Lasts(Partial partial, double decibels) =>
        partial.Fade > 0 ? Fade(partial) * Math.Max(.1, (decibels + partial.Level) / 60) : Length + Instrument.Release;

    /// <summary>Seconds until a partial has faded by 60 dB. The written value holds for C5; low notes ring longer, high ones shorter.</summary>
    internal double Fade(Partial partial) => partial.Hertz > 0 ? partial.Fade : partial.Fade * Math.Sqrt(523 / Hertz(Pitches[0]));

    internal static double Hertz(double pitch) => 440 * Math.Pow(2, (pitch - 69) / 12);
}
