namespace Engine;

/// <summary>A clip that is playing or queued.</summary>
sealed class PuppetPlay(string name, PuppetClip clip, bool loops) : Ongoing
{
    internal string Name => name;
    internal PuppetClip Clip => clip;
    internal bool Loops => loops;

    /// <summary>Seconds after the start of the previous clip; 0 waits for its end.</summary>
    internal float Delay { get; init; }

    /// <summary>True for a fixed pose, such as that of a gauge.</summary>
    internal bool IsStill { get; init; }

    internal float Length { get; } = MathF.Max((float)clip.Seconds, .001f);

    /// <summary>Seconds since the clip has started. While the clip waits for its turn, seconds since it became the next one.</summary>
    internal float Elapsed { get; set; }

    /// <summary>Second of the clip to show.</summary>
    internal float At => loops ? Elapsed % Length : MathF.Min(Elapsed, Length);

    /// <summary>Whether an end is still to come.</summary>
    internal bool WillEnd => !loops && !IsStill && Elapsed < Length;

    /// <summary>Whether its last pose is that of the drawing, so that it can be removed.</summary>
    internal bool EndsAtRest => Array.TrueForAll(clip.Tracks, t => t.Joint == Joint.Shown || t.Curve.At(Length) == (t.Joint is Joint.Scale or Joint.ScaleX or Joint.ScaleY ? 1 : 0));

    /// <summary>Advances the clip; returns how often it has reached its end.</summary>
    internal int Advance(float seconds)
    {
        var before = Elapsed;
        Elapsed += seconds;
        return loops ? (int)(Elapsed / Length) - (int)(before / Length) : before < Length && Elapsed >= Length ? 1 : 0;
    }
}
