namespace Engine;

/// <summary>The sound of an instrument. Levels are in dB, times in seconds.</summary>
sealed class Instrument(Settings settings)
{
    internal Settings Settings => settings;

    /// <summary>Sine tones.</summary>
    internal Partial[] Partials { get; } = settings.Partials("partials");

    /// <summary>Noise, such as breath, wind or the click of a mallet.</summary>
    internal Partial[] Noise { get; } = settings.Partials("noise");

    /// <summary>Resonances of the instrument's body, which make nearby tones louder.</summary>
    internal Partial[] Body { get; } = settings.Partials("body");

    /// <summary>Narrows the band of the noise; high values let it whistle.</summary>
    internal double Narrow { get; } = settings.Number("narrow", 1);

    /// <summary>Frequency in Hertz above which a note of medium force gets softer.</summary>
    internal double Bright { get; } = settings.Number("bright", 1e6);

    internal double Level { get; } = settings.Number("level", 0);
    internal double Attack { get; } = settings.Number("attack", .002);
    internal double Release { get; } = settings.Number("release", .05);

    /// <summary>Depth of the vibrato in cents.</summary>
    internal double Vibrato { get; } = settings.Number("vibrato", 0);

    /// <summary>Slow random changes of pitch and level, as in wind.</summary>
    internal double Drift { get; } = settings.Number("drift", 0);

    /// <summary>Factor for the reverb of this instrument.</summary>
    internal double Room { get; } = settings.Number("room", 1);
}
