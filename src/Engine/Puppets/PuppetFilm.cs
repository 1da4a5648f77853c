namespace Engine;

/// <summary>A clip whose tracks know the joints of one skeleton.</summary>
sealed class PuppetFilm
{
    readonly Strip[] _strips;

    internal PuppetFilm(PuppetClip clip, PuppetSkeleton skeleton)
    {
        Seconds = MathF.Max((float)clip.Seconds, .001f);
        _strips = [..
            from track in clip.Tracks
            let place = skeleton.Place(track.Part)
            where place >= 0
            select new Strip(place, track.Joint, [.. track.Curve], track.Curve.IsStraight)];
    }

    internal float Seconds { get; }

    readonly record struct Strip(int Place, Joint Joint, Key[] Keys, bool IsStraight);

    /// <summary>Sets the joints that it moves; others stay as they are.</summary>
    internal void Pose(float at, bool loops, Span<JointPose> pose)
    {
        foreach (ref readonly var strip in _strips.AsSpan()) pose[strip.Place] = JointPose.Rest;
        foreach (ref readonly var strip in _strips.AsSpan())
        {
            ref var joint = ref pose[strip.Place];
            var value = strip.Joint == Joint.Shown ? Jump(strip.Keys, at) : Value(strip, at, loops);
            switch (strip.Joint)
            {
                case Joint.X: joint.Place += new Vector2(value, 0); break;
                case Joint.Y: joint.Place += new Vector2(0, value); break;
                case Joint.Turn: joint.Turn += value; break;
                case Joint.Scale: joint.Scale *= value; break;
                case Joint.ScaleX: joint.Scale *= new Vector2(value, 1); break;
                case Joint.ScaleY: joint.Scale *= new Vector2(1, value); break;
                case Joint.Shown: joint.IsShown = value > .5f; break;
            }
        }
    }

    // A loop eases from its last key to its first.
    float Value(in Strip strip, float at, bool loops)
    {
        var keys = strip.Keys;
        var next = 0;
        while (next < keys.Length && keys[next].At <= at) next++;
        if (!loops && next == 0) return keys[0].Value;
        if (!loops && next == keys.Length) return keys[^1].Value;
        var from = next > 0 ? keys[next - 1] : new(keys[^1].Value, keys[^1].At - Seconds);
        var to = next < keys.Length ? keys[next] : new(keys[0].Value, keys[0].At + Seconds);
        if (from.Value == to.Value || to.At <= from.At) return to.Value;
        var share = (at - from.At) / (to.At - from.At);
        return float.Lerp(from.Value, to.Value, strip.IsStraight ? share : Ease.InOutSine(share));
    }

    static float Jump(Key[] keys, float at)
    {
        var value = keys[0].Value;
        foreach (var key in keys) if (key.At <= at) value = key.Value;
        return value;
    }
}
