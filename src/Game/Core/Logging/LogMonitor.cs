namespace Nuvi.Toolbox.Client;

/// <summary>Replaces the engine's log handler, and passes every line to the registered loggers.</summary>
public static class LogMonitor
{
    static Action<LogKind, string, Exception?>? _defaultLogHandler;
    static volatile bool _showDefaultLog, _showDefaultException;
    static ILog[] _loggers = [];

    /// <summary>Sets whether lines and exceptions are still printed. The first call installs the monitor.</summary>
    public static void Start(bool showDefaultLog, bool showDefaultException)
    {
        (_showDefaultLog, _showDefaultException) = (showDefaultLog, showDefaultException);
        if (_defaultLogHandler != null) return;
        _defaultLogHandler = Log.Handler;
        Log.Handler = LogHandler;
    }

    public static void Stop()
    {
        if (_defaultLogHandler == null) return;
        Log.Handler = _defaultLogHandler;
        _defaultLogHandler = null;
    }

    // Replaces the array instead of changing it, because other threads may be logging.
    public static void Register(ILog log) => _loggers = [.. _loggers, log];

    public static void Deregister(ILog log)
    {
        var index = Array.IndexOf(_loggers, log);
        if (index >= 0) _loggers = [.. _loggers[..index], .. _loggers[(index + 1)..]];
    }

    static void LogHandler(LogKind kind, string text, Exception? exception)
    {
        var print = _defaultLogHandler;
        if (exception == null ? _showDefaultLog : _showDefaultException) print?.Invoke(kind, text, exception);
        foreach (var logger in _loggers)
        {
            try { Tell(logger, kind, text, exception); }
            catch (Exception e) { print?.Invoke(LogKind.Exception, e.Message, e); }         // not through Log, which would call this handler again
        }
    }

    static void Tell(ILog logger, LogKind kind, string text, Exception? exception)
    {
        if (exception != null) logger.LogException(exception);
        else if (kind is LogKind.Warning or LogKind.Info) logger.Log(text);
        else logger.LogError(text);
    }
}
