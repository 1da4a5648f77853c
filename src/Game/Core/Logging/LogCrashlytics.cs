using Nuvi.Toolbox.Client;

namespace Qel.Vo;

/// <summary>Sends logged errors and exceptions to the crash reports.</summary>
public sealed class LogCrashlytics : ILog
{
    public void Log(string message) { }

    public void LogError(string message) => ICrashReports.Service?.Report(new Exception("error: " + message));

    public void LogException(Exception exception) => ICrashReports.Service?.Report(exception);
}
