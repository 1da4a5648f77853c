namespace Engine;

/// <summary>A clip that is playing, forwards or backwards.</summary>
sealed class ClipPlay(Clip clip, float speed, bool loops) : Ongoing
{
    float _at = speed < 0 ? clip.Length : 0;
    int _called;                // calls made in this loop

    /// <summary>Shows the first pose at once, so that no frame shows the parts unposed.</summary>
    internal void Begin() => clip.Pose(_at);

    /// <summary>Advances the clip and makes the calls on the way, until one of them ends it.</summary>
    internal void Step(float seconds)
    {
        _at += seconds * speed;
        while (loops && clip.Length > 0 && (speed < 0 ? _at <= 0 : _at >= clip.Length))
        {
            Call(speed < 0 ? 0 : clip.Length);
            if (IsOver) return;
            _called = 0;
            _at -= clip.Length * MathF.Sign(speed);
        }
        clip.Pose(Math.Clamp(_at, 0, clip.Length));
        Call(_at);
        if (!IsOver && !loops && speed != 0 && (speed < 0 ? _at <= 0 : _at >= clip.Length)) Finish();
    }

    // Stops after a call that ends the clip. When the pose itself has ended it, by deactivating the object, the calls are still made.
    void Call(float upTo)
    {
        var wasOver = IsOver;
        while (IsOver == wasOver && _called < clip.Calls.Length)
        {
            var (at, call) = clip.Calls[speed < 0 ? ^(_called + 1) : _called];
            if (speed < 0 ? at < upTo : at > upTo) return;
            _called++;
            Callbacks.Try(call);
        }
    }
}
