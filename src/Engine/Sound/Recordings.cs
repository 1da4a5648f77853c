using System.Collections.Concurrent;

namespace Engine;

/// <summary>Renders sounds on worker threads. Effects are kept. Music is large and quickly rendered again, so it is freed when it has ended.</summary>
sealed class Recordings(SoundBook book)
{
    readonly ConcurrentDictionary<Piece, Lazy<Task<Recording>>> _effects = new();
    readonly Dictionary<Piece, Task<Recording>> _music = [];

    internal SoundBook Book => book;

    /// <summary>The task that renders the sound, or has done so.</summary>
    internal Task<Recording> Find(Piece piece)
    {
        if (!piece.IsMusic) return _effects.GetOrAdd(piece, Later).Value;
        if (!_music.TryGetValue(piece, out var recording)) _music[piece] = recording = Task.Run(() => Recording.Of(piece));
        return recording;
    }

    /// <summary>Frees all music that is neither played nor still fading out.</summary>
    internal void Free(List<Playing> playing)
    {
        foreach (var (piece, recording) in _music)
        {
            if (!recording.IsCompletedSuccessfully || recording.Result.IsHeard || IsIn(playing, piece)) continue;
            recording.Result.Dispose();
            _music.Remove(piece);
        }
    }

    static bool IsIn(List<Playing> playing, Piece piece)
    {
        foreach (var other in playing) if (other.Piece == piece) return true;
        return false;
    }

    static Lazy<Task<Recording>> Later(Piece piece) => new(() => Task.Run(() => Recording.Of(piece)));
}
