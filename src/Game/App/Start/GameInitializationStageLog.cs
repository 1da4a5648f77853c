using Gaming.Tracing;
using Nuvi.Toolbox.Client;
using Log = Engine.Log;

namespace Qel.Vo;

/// <summary>Connects the logs of the game and of the online services with their receivers.</summary>
public sealed class GameInitializationStageLog : GameInitializationStage
{
    // An unreachable service is logged as a warning, not as an error.
    static readonly string[] _exceptionsToFilter = [typeof(HttpRequestException).FullName!];

    public static void InitKrelvoLog()
    {
        LoggingTraceRecorder.RegisterLogFunction(KrelvoLog);
        Trace.RegisterStorage(LoggingTraceRecorder.Instance);
    }

    public static void KrelvoLog(LogSeverity severity, string log)
    {
        switch (severity)
        {
            case LogSeverity.Debug or LogSeverity.Info: Log.Info(log); break;
            case LogSeverity.Warning: Log.Warning(log); break;
            default: TryLogError(log); break;
        }
    }

    public static void TryLogError(string log)
    {
        if (_exceptionsToFilter.Any(name => log.Contains($"\"ClassName\": \"{name}\"", StringComparison.Ordinal))) Log.Warning(log);
        else Log.Error(log);
    }

    public override Task<bool> ProcessStage()
    {
        InitKrelvoLog();
        LogMonitor.Register(new LogCrashlytics());
        LogMonitor.Register(new LogErrorEvent());
        LogMonitor.Register(new LogHistory(showTimestamp: true));
        LogMonitor.Start(true, true);
        return Task.FromResult(true);
    }
}
