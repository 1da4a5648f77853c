using Nuvi.Toolbox.Client;

namespace Qel.Vo;

/// <summary>Reports errors and exceptions that did not end the game.</summary>
public sealed class LogCrashlytics : ILog
{
    public void Log(string message) { }

    public void LogError(string message) => ICrashReports.Service?.Report(new Exception("error: " + message));

    public void LogException(Exception exception) => ICrashReports.Service?.Report(exception);
}
