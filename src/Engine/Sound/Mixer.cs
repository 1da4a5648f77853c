using System.Collections.Concurrent;

namespace Engine;

/// <summary>Mixes all voices. Runs on the thread of the sound device, which must never wait for the game.</summary>
sealed class Mixer
{
    /// <summary>Peak level of the mix. Louder moments are turned down.</summary>
    const float Loudest = .95f;

    readonly ConcurrentQueue<Voice> _new = new();
    readonly List<Voice> _voices = [];
    float _gain = 1, _awake = 1;
    volatile bool _isPaused;

    /// <summary>Pauses all voices where they are.</summary>
    internal bool IsPaused { set => _isPaused = value; }

    internal void Add(Voice voice)
    {
        voice.Recording.Count(1);
        _new.Enqueue(voice);
    }

    /// <summary>Writes the next samples, left and right in turn.</summary>
    internal void Mix(Span<float> to)
    {
        to.Clear();
        var awake = _isPaused ? 0 : 1;
        if (awake == 0 && _awake == 0) return;
        while (_new.TryDequeue(out var voice)) _voices.Add(voice);
        foreach (var voice in _voices) voice.AddTo(to);
        _voices.RemoveAll(HasEnded);
        Limit(to, awake);
        _awake = awake;
    }

    static bool HasEnded(Voice voice)
    {
        if (voice.IsDone) voice.Recording.Count(-1);
        return voice.IsDone;
    }

    // Turns the volume down at once, and up again within a quarter of a second.
    void Limit(Span<float> to, float awake)
    {
        var peak = 0f;
        foreach (var sample in to) peak = Math.Max(peak, Math.Abs(sample));
        var target = Math.Min(peak > Loudest ? Loudest / peak : 1, _gain + to.Length / 2 * 4f / Recording.Rate);
        var (from, end) = (Math.Min(_gain, target) * _awake, target * awake);
        var slope = (end - from) / to.Length;
        for (var i = 0; i < to.Length; i++) to[i] *= from + i * slope;
        _gain = target;
    }
}
