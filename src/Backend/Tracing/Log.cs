using System.Runtime.CompilerServices;

namespace Gaming.Tracing;

/// <summary>Writes log entries under the current span or trace.</summary>
public static class Log
{
    /// <summary>Creates an entry without severity and text.</summary>
    public static ILogEntryWriter Entry()
    {
        var now = DateTimeOffset.UtcNow;
        var parent = Span.CurrentContainer;
        ILogEntryWriter entry = new TraceNodeWriter(Trace.Recorder, Guid.NewGuid(), parent, null);
        return entry.SetNodeType(TraceNodeType.Log).DeriveParent(parent).SetTimestamp(now);
    }

    public static ILogEntryWriter Debug(string? text, [CallerMemberName] string member = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Begin(LogSeverity.Debug).SetText(text).At(member, file, line);

    public static ILogEntryWriter Debug(Exception exception, [CallerMemberName] string member = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Begin(LogSeverity.Debug).SetException(exception).At(member, file, line);

    public static ILogEntryWriter Info(string? text, [CallerMemberName] string member = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Begin(LogSeverity.Info).SetText(text).At(member, file, line);

    public static ILogEntryWriter Info(Exception exception, [CallerMemberName] string member = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Begin(LogSeverity.Info).SetException(exception).At(member, file, line);

    public static ILogEntryWriter Warning(string? text, [CallerMemberName] string member = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Begin(LogSeverity.Warning).SetText(text).At(member, file, line);

    public static ILogEntryWriter Warning(Exception exception, [CallerMemberName] string member = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Begin(LogSeverity.Warning).SetException(exception).At(member, file, line);

    public static ILogEntryWriter Error(string? text, [CallerMemberName] string member = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Begin(LogSeverity.Error).SetText(text).At(member, file, line);

    public static ILogEntryWriter Error(Exception exception, [CallerMemberName] string member = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Begin(LogSeverity.Error).SetException(exception).At(member, file, line);

    public static ILogEntryWriter Critical(string? text, [CallerMemberName] string member = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Begin(LogSeverity.Critical).SetText(text).At(member, file, line);

    public static ILogEntryWriter Critical(Exception exception, [CallerMemberName] string member = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Begin(LogSeverity.Critical).SetException(exception).At(member, file, line);

    static ILogEntryWriter Begin(LogSeverity severity)
    {
        var entry = Entry().SetSeverity(severity);
        return severity switch
        {
            LogSeverity.Warning => entry.SetWarningFlag(true),
            LogSeverity.Error => entry.SetErrorFlag(true),
            LogSeverity.Critical => entry.SetCriticalFlag(true),
            _ => entry,
        };
    }

    static ILogEntryWriter At(this ILogEntryWriter entry, string member, string file, int line) =>
        entry.SetCallerMemberName(member).SetCallerFilePath(file).SetCallerLineNumber(line);
}
