namespace Engine;

/// <summary>What a note is made of. Levels are in dB, times in seconds.</summary>
sealed class Instrument(Settings settings)
{
    internal Settings Settings => settings;

    /// <summary>Pure tones.</summary>
    internal Partial[] Partials { get; } = settings.Partials("partials");

    /// <summary>Breath, wind, the click of a mallet.</summary>
    internal Partial[] Noise { get; } = settings.Partials("noise");

    /// <summary>Tones that the wood or the beak makes louder.</summary>
    internal Partial[] Body { get; } = settings.Partials("body");

    /// <summary>More of it makes noise whistle.</summary>
    internal double Narrow { get; } = settings.Number("narrow", 1);

    /// <summary>Hertz above which a mallet of middle force leaves tones out.</summary>
    internal double Bright { get; } = settings.Number("bright", 1e6);

    internal double Level { get; } = settings.Number("level", 0);
    internal double Attack { get; } = settings.Number("attack", .002);
    internal double Release { get; } = settings.Number("release", .05);

    /// <summary>Cents.</summary>
    internal double Vibrato { get; } = settings.Number("vibrato", 0);

    /// <summary>How far its pitch and strength wander, as wind does.</summary>
    internal double Drift { get; } = settings.Number("drift", 0);

    /// <summary>How much more of the room it gets than others.</summary>
    internal double Room { get; } = settings.Number("room", 1);
}
