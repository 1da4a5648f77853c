namespace Engine;

/// <summary>A clip on its way, forwards or backwards.</summary>
sealed class ClipPlay(Clip clip, float speed, bool loops) : Ongoing
{
    float _at = speed < 0 ? clip.Length : 0;
    int _called;                // calls of this round that were made

    /// <summary>The pose of its first moment, so that nothing is seen as it rests.</summary>
    internal void Begin() => clip.Pose(_at);

    /// <summary>Moves on and calls what it passes, until a call ends it.</summary>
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

    // Its pose may have put the whole object to sleep; a call that ends it is the last.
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
