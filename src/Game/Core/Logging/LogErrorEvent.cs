using Nuvi.Toolbox.Client;

namespace Qel.Vo;

/// <summary>Counts the first errors of a run in the analytics.</summary>
public sealed class LogErrorEvent : ILog
{
    public const int Limit = 10;

    int _counter;

    public void Log(string message) { }

    public void LogError(string message) => Tell(AnalyticGameLog.LogType.Error, message);

    public void LogException(Exception exception) => Tell(AnalyticGameLog.LogType.Exception, exception.Message);

    // Events are raised on the main thread only.
    void Tell(AnalyticGameLog.LogType type, string text)
    {
        if (SynchronizationContext.Current == MainThread.Context) Raise(type, text);
        else MainThread.Post(() => Raise(type, text));
    }

    void Raise(AnalyticGameLog.LogType type, string text)
    {
        if (_counter >= Limit) return;
        _counter++;
        if (text != "") new AnalyticGameLog(type, text).Invoke();
    }
}
