namespace Engine;

/// <summary>A clip that a puppet plays, or will play after others.</summary>
sealed class PuppetPlay(string name, PuppetClip clip, bool loops) : Ongoing
{
    internal string Name => name;
    internal PuppetClip Clip => clip;
    internal bool Loops => loops;

    /// <summary>Seconds after the beginning of the one before it; 0: after its end.</summary>
    internal float Delay { get; init; }

    /// <summary>Stands still, as a gauge does.</summary>
    internal bool IsStill { get; init; }

    internal float Length { get; } = MathF.Max((float)clip.Seconds, .001f);

    /// <summary>Since it began, or since it has been the next one.</summary>
    internal float Elapsed { get; set; }

    /// <summary>The moment of the clip.</summary>
    internal float At => loops ? Elapsed % Length : MathF.Min(Elapsed, Length);

    /// <summary>Whether it has an end, and that is still to come.</summary>
    internal bool WillEnd => !loops && !IsStill && Elapsed < Length;

    /// <summary>Whether it leaves all parts as they are drawn, so that it can let go.</summary>
    internal bool EndsAtRest => Array.TrueForAll(clip.Tracks, t => t.Joint == Joint.Shown || t.Curve.At(Length) == (t.Joint is Joint.Scale or Joint.ScaleX or Joint.ScaleY ? 1 : 0));

    /// <summary>Ends reached on the way.</summary>
    internal int Advance(float seconds)
    {
        var before = Elapsed;
        Elapsed += seconds;
        return loops ? (int)(Elapsed / Length) - (int)(before / Length) : before < Length && Elapsed >= Length ? 1 : 0;
    }
}
