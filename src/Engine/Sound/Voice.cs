namespace Engine;

/// <summary>A sound that is being mixed. The game sets its volume and pitch, the mixer's thread reads them.</summary>
sealed class Voice(Recording recording, bool loops)
{
    double _place;
    float _gain;
    bool _began;
    volatile float _volume, _pitch = 1;
    volatile bool _isStopped, _isDone;

    internal Recording Recording => recording;

    internal float Volume { set => _volume = value; }
    internal float Pitch { set => _pitch = value; }

    /// <summary>True when the mixer can remove it.</summary>
    internal bool IsDone => _isDone;

    /// <summary>Played seconds of the recording.</summary>
    internal double Seconds => Volatile.Read(ref _place) / Recording.Rate;

    /// <summary>Fades out with the next samples, to avoid a click.</summary>
    internal void Stop() => _isStopped = true;

    /// <summary>Adds the next samples, left and right in turn.</summary>
    internal void AddTo(Span<float> mix)
    {
        var samples = recording.Samples;
        var (target, pitch, place) = (_isStopped ? 0 : _volume, (double)_pitch, _place);
        if (!_began) (_gain, _began) = (target, true);
        var slope = (target - _gain) / (mix.Length / 2);
        for (var i = 0; i < mix.Length; i += 2)
        {
            if (place >= recording.Length)
            {
                if (!loops) break;
                place %= recording.Length;
            }
            _gain += slope;
            var (at, share) = ((int)place, (float)(place - (int)place));
            var next = at + 1 < recording.Length ? at + 1 : loops ? 0 : at;
            var level = _gain / short.MaxValue;
            mix[i] += (samples[2 * at] + (samples[2 * next] - samples[2 * at]) * share) * level;
            mix[i + 1] += (samples[2 * at + 1] + (samples[2 * next + 1] - samples[2 * at + 1]) * share) * level;
            place += pitch;
        }
        _gain = target;
        Volatile.Write(ref _place, place);
        _isDone = _isStopped || !loops && place >= recording.Length;
    }
}
