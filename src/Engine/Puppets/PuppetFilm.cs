namespace Engine;

/// <summary>A clip prepared for one skeleton.</summary>
sealed class PuppetFilm
{
    readonly Strip[] _strips;
    readonly float _seconds;

    internal PuppetFilm(PuppetClip clip, PuppetSkeleton skeleton)
    {
        _seconds = MathF.Max((float)clip.Seconds, .001f);
        _strips = [..
            from track in clip.Tracks
            let place = skeleton.Place(track.Part)
            where place >= 0
            select new Strip(place, track.Joint, track.Joint == Joint.Shown ? track.Curve.Jumping() : track.Curve)];
    }

    readonly record struct Strip(int Place, Joint Joint, Curve Curve);

    /// <summary>Sets the pose of the joints that the clip moves, and leaves the others.</summary>
    internal void Pose(float at, bool loops, Span<JointPose> pose)
    {
        foreach (ref readonly var strip in _strips.AsSpan()) pose[strip.Place] = JointPose.Rest;
        foreach (ref readonly var strip in _strips.AsSpan())
        {
            ref var joint = ref pose[strip.Place];
            var value = loops ? strip.Curve.At(at, _seconds) : strip.Curve.At(at);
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
}
