using System.Text;

namespace Qel.Vo;

/// <summary>A text file that is appended to on a worker thread. When it gets too long, it is renamed to .old and a new one begins.</summary>
public sealed class GrowingFile(string path)
{
    const int LargestSize = 1 << 20;

    readonly StringBuilder _waiting = new();
    readonly Lock _writing = new();

    public void Add(string text)
    {
        lock (_waiting)
        {
            _waiting.Append(text);
            // One worker writes all waiting texts, so only the first of them starts one.
            if (_waiting.Length == text.Length) App.KeepOpen(Task.Run(Write));
        }
    }

    public void Delete() => Change(() =>
    {
        File.Delete(path);
        File.Delete(path + ".old");
    });

    void Write() => Change(() =>
    {
        string text;
        lock (_waiting)
        {
            text = _waiting.ToString();
            _waiting.Clear();
        }
        if (new FileInfo(path) is { Exists: true, Length: > LargestSize }) File.Move(path, path + ".old", overwrite: true);
        File.AppendAllText(path, text);
    });

    // Errors are ignored, because a full disk must not disturb the game.
    void Change(Action change)
    {
        lock (_writing)
        {
            try { change(); }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }
        }
    }
}
