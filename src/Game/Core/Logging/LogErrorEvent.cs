using Nuvi.Toolbox.Client;

namespace Qel.Vo;

/// <summary>Sends the first errors of a run to the analytics.</summary>
public sealed class LogErrorEvent : ILog
{
    public const int Limit = 10;

    int _counter;

    public void Log(string message) { }

    public void LogError(string message) => Tell(AnalyticGameLog.LogType.Error, message);

    public void LogException(Exception exception) => Tell(AnalyticGameLog.LogType.Exception, exception.Message);

    // Log lines come from any thread, but events may only be raised on the main thread.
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
