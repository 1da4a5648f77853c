namespace Engine;

/// <summary>A playing sound. It pauses with the program, and is not over then.</summary>
public sealed class Playing : Ongoing
{
    const double Beginning = .07;

    readonly bool _loops;
    readonly Task<Recording>? _recording;
    Voice? _voice;
    double _seconds;
    float _fadeTo, _fadeLeft;

    internal Playing(Piece? piece, bool loops, bool isHeard)
    {
        (Piece, _loops) = (piece, loops);
        if (piece != null && isHeard && Speaker.HasDevice) _recording = Speaker.Recordings.Find(piece);
    }

    /// <summary>Volume from 0 to 1.</summary>
    public float Volume { get; set; }

    /// <summary>Playback speed, which changes the pitch as well; 1 is as written.</summary>
    public float Pitch { get; set; }

    /// <summary>Seconds until the end of the sound, or of the current loop.</summary>
    public float SecondsLeft => IsOver || Piece == null ? 0 : (float)(Piece.Length - _seconds) / Pitch;

    internal Piece? Piece { get; }

    internal bool IsBeginning => !IsOver && _seconds < Beginning;

    /// <summary>Changes the volume over some real seconds. At volume 0, the sound ends.</summary>
    public void FadeTo(float volume, float seconds)
    {
        (_fadeTo, _fadeLeft) = (volume, seconds);
        if (seconds <= 0) EndFade();
    }

    /// <summary>Fades out within some milliseconds, to avoid a click.</summary>
    public void Stop()
    {
        _voice?.Stop();
        Finish();
    }

    internal void Step(float seconds)
    {
        if (IsOver || _recording is { IsCompleted: false }) return;
        Sound();
        Fade(seconds);
        Turn();
        _seconds = _voice?.Seconds ?? _seconds + seconds * Pitch;
        if (Piece == null || _voice is { IsDone: true } || !_loops && _seconds >= Piece.Length) Finish();
    }

    void Sound()
    {
        if (_voice != null || _recording is not { IsCompletedSuccessfully: true }) return;
        _voice = new(_recording.Result, _loops);
        Turn();
        Speaker.Mix(_voice);
    }

    void Turn()
    {
        if (_voice == null) return;
        _voice.Volume = Volume * (Piece!.IsMusic ? Engine.Sound.MusicVolume : Engine.Sound.EffectVolume);
        _voice.Pitch = Pitch;
    }

    void Fade(float seconds)
    {
        if (_fadeLeft <= 0) return;
        Volume += (_fadeTo - Volume) * Math.Min(1, seconds / _fadeLeft);
        if ((_fadeLeft -= seconds) <= 0) EndFade();
    }

    void EndFade()
    {
        Volume = _fadeTo;
        if (_fadeTo == 0) Stop();
    }
}
