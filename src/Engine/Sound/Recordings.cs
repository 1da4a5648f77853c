using System.Collections.Concurrent;

namespace Engine;

/// <summary>Makes recordings on workers. Effects are kept; music is large and quick to make again, so it is kept only while it plays.</summary>
sealed class Recordings(SoundBook book)
{
    readonly ConcurrentDictionary<Piece, Lazy<Task<Recording>>> _effects = new();
    readonly Dictionary<Piece, WeakReference<Task<Recording>>> _music = [];

    internal SoundBook Book => book;

    /// <summary>The finished sound, soon.</summary>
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
