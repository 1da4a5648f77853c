using System.Text;
using Nuvi.Toolbox.Client;

namespace Qel.Vo;

/// <summary>Keeps the first lines of the log, which show how the program started.</summary>
public sealed class LogHistory : ILog
{
    public const int HistorySize = 100;
    public const int TrimTolerance = 100;

    static LogHistory? _instance;

    readonly List<string> _history = [];
    readonly bool _showTimestamp;

    public LogHistory(bool showTimestamp)
    {
        _showTimestamp = showTimestamp;
        _instance = this;
    }

    /// <summary>The text of the newest instance.</summary>
    public static string History => _instance?.GetHistory() ?? "";

    string Prefix => _showTimestamp ? Clock.Real.GetUtcNow().ToString("[HH:mm:ss.fff] ", CultureInfo.InvariantCulture) : "";

    public void Log(string message) => Add(Prefix + message);

    public void LogError(string message) => AddWithStack("error: ", message);

    public void LogException(Exception exception) => AddWithStack("exception: ", exception.Message);

    public string GetHistory()
    {
        var text = new StringBuilder();
        foreach (var line in (string[])[$"Version: {ApplicationWrapper.VersionString}", $"OS: {Computer.System}", $"Device: {Computer.Model}", $"Processor: {Computer.Processor}", $"Memory: {Computer.Megabytes} Mb"])
            text.Append(line).AppendLine("\r\n");
        lock (_history)
            foreach (var line in _history.Take(HistorySize)) text.AppendLine(line);
        return text.ToString();
    }

    void AddWithStack(string kind, string message)
    {
        var start = Prefix + kind;
        Add(start + message, start + Environment.StackTrace);
    }

    // Locked, because any thread may log.
    void Add(params ReadOnlySpan<string> lines)
    {
        lock (_history)
        {
            _history.AddRange(lines);
            if (_history.Count >= HistorySize + TrimTolerance) _history.RemoveRange(HistorySize, _history.Count - HistorySize);
        }
    }
}
