using System.Collections.Concurrent;

namespace Engine;

/// <summary>Renders sounds on worker threads. Effects are kept. Music is large and quickly rendered again, so it is kept only while it plays.</summary>
sealed class Recordings(SoundBook book)
{
    readonly ConcurrentDictionary<Piece, Lazy<Task<Recording>>> _effects = new();
    readonly Dictionary<Piece, WeakReference<Task<Recording>>> _music = [];

    internal SoundBook Book => book;

    /// <summary>The task that renders the sound, or has done so.</summary>
    internal Task<Recording> Find(Piece piece)
    {
        if (!piece.IsMusic) return _effects.GetOrAdd(piece, Later).Value;
        if (_music.TryGetValue(piece, out var kept) && kept.TryGetTarget(out var recording)) return recording;
        recording = Task.Run(() => Recording.Of(piece));
        _music[piece] = new(recording);
        return recording;
    }

    static Lazy<Task<Recording>> Later(Piece piece) => new(() => Task.Run(() => Recording.Of(piece)));
}
