using System.Globalization;
using Qel.Vo;

namespace LocalServices.Reports;

/// <summary>Replaces the crash reporting service: writes errors into a file that the player can send.</summary>
public sealed class ErrorLog(string path) : ICrashReports
{
    const int LargestSize = 1 << 20;

    readonly Lock _writing = new();
    readonly SortedDictionary<string, string> _facts = [];
    string _last = "";

    public void Report(Exception exception)
    {
        var text = exception.ToString();
        lock (_writing)
        {
            if (text == _last) return;                      // an error that repeats in every frame is written once
            _last = text;
            Write($"{DateTimeOffset.UtcNow.ToString("u", CultureInfo.InvariantCulture)} {string.Join(", ", _facts.Select(fact => $"{fact.Key} {fact.Value}"))}\n{text}\n\n");
        }
    }

    public void Describe(string name, string value)
    {
        lock (_writing) _facts[name] = value;
    }

    // Ignores failures, since a full disk must not cause further errors.
    void Write(string entry)
    {
        try
        {
            if (new FileInfo(path) is { Exists: true, Length: > LargestSize }) File.Move(path, path + ".old", overwrite: true);
            File.AppendAllText(path, entry);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }
    }
}
