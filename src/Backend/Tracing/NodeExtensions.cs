using System.Text.Json.Nodes;

namespace Gaming.Tracing;

/// <summary>Fields of all nodes. The methods return the writer, so that calls can be chained.</summary>
public static class TraceNodeWriterExtensions
{
    public static T Set<T>(this T writer, string? fieldName, object fieldValue) where T : ITraceNodeWriter => writer.Write(fieldName, TraceJson.Of(fieldValue));

    public static T SetUser<T>(this T writer, Guid user) where T : ITraceNodeWriter => writer.Write("user", user);

    public static T SetNodeType<T>(this T writer, TraceNodeType type) where T : ITraceNodeWriter => writer.Write("nodeType", TraceJson.Of(type));

    public static T SetWarningFlag<T>(this T writer, bool value) where T : ITraceNodeWriter => writer.Write("warning", value);

    public static T SetErrorFlag<T>(this T writer, bool value) where T : ITraceNodeWriter => writer.Write("error", value);

    public static T SetCriticalFlag<T>(this T writer, bool value) where T : ITraceNodeWriter => writer.Write("critical", value);

    internal static T Write<T>(this T writer, string? name, JsonNode? value) where T : ITraceNodeWriter
    {
        writer.WriteField(name, value, false, false);
        return writer;
    }
}

/// <summary>Fields of nodes with a beginning and an end.</summary>
public static class TraceContainerNodeWriterExtensions
{
    public static T Start<T>(this T writer) where T : ITraceContainerNodeWriter => writer.SetStartedAt(DateTimeOffset.UtcNow).SetCompletedFlag(false);

    public static T Finish<T>(this T writer) where T : ITraceContainerNodeWriter => writer.SetFinishedAt(DateTimeOffset.UtcNow).SetCompletedFlag(true);

    public static T SetStartedAt<T>(this T writer, DateTimeOffset time) where T : ITraceContainerNodeWriter => writer.Write("startedAt", time);

    public static T SetFinishedAt<T>(this T writer, DateTimeOffset time) where T : ITraceContainerNodeWriter => writer.Write("finishedAt", time);

    public static T SetCompletedFlag<T>(this T writer, bool value) where T : ITraceContainerNodeWriter => writer.Write("completed", value);

    public static T SetContainsWarningFlag<T>(this T writer, bool value) where T : ITraceContainerNodeWriter => writer.Write("containsWarning", value);

    public static T SetContainsErrorFlag<T>(this T writer, bool value) where T : ITraceContainerNodeWriter => writer.Write("containsError", value);

    public static T SetContainsCriticalFlag<T>(this T writer, bool value) where T : ITraceContainerNodeWriter => writer.Write("containsCritical", value);
}

/// <summary>Fields of nodes that have a parent.</summary>
public static class TraceChildNodeWriterExtensions
{
    /// <summary>Sets the current span as parent, or else the current trace. Without both, marks the node as dangling.</summary>
    public static T DeriveParent<T>(this T writer) where T : ITraceChildNodeWriter => writer.DeriveParent(Tracing.Span.CurrentContainer);

    public static T SetParent<T>(this T writer, Guid parent) where T : ITraceChildNodeWriter => writer.Write("parent", parent);

    public static T SetDanglingFlag<T>(this T writer, bool value) where T : ITraceChildNodeWriter => writer.Write("dangling", value);

    public static T SetCallerType<T>(this T writer, string name) where T : ITraceChildNodeWriter => writer.Write("callerType", name);

    public static T SetCallerNamespace<T>(this T writer, string name) where T : ITraceChildNodeWriter => writer.Write("callerNamespace", name);

    public static T SetCallerMemberName<T>(this T writer, string name) where T : ITraceChildNodeWriter => writer.Write("callerMemberName", name);

    internal static T DeriveParent<T>(this T writer, ITraceContainerNodeWriter? parent) where T : ITraceChildNodeWriter =>
        parent == null ? writer.SetDanglingFlag(true) : writer.SetParent(parent.Id);
}

public static class SpanWriterExtensions
{
    public static T SetArgs<T>(this T writer, object args) where T : ISpanWriter => writer.Write("args", TraceJson.ObjectOf(args));

    public static T SetResult<T>(this T writer, object? result) where T : ISpanWriter => writer.Write("result", result == null ? null : TraceJson.Of(result));
}

public static class TraceWriterExtensions
{
    /// <summary>The user for whom the work is done.</summary>
    public static T SetOriginator<T>(this T writer, Guid user) where T : ITraceWriter => writer.Write("originator", user);

    public static T SetClientAppVersion<T>(this T writer, string version) where T : ITraceWriter => writer.Write("clientAppVersion", version);

    public static T SetClientPlatform<T>(this T writer, string platform) where T : ITraceWriter => writer.Write("clientPlatform", platform);

    public static T SetSession<T>(this T writer, Guid session) where T : ITraceWriter => writer.Write("session", session);
}

public static class LogEntryWriterExtensions
{
    public static T SetSeverity<T>(this T writer, LogSeverity severity) where T : ILogEntryWriter => writer.Write("severity", TraceJson.Of(severity));

    public static T SetText<T>(this T writer, string? text) where T : ILogEntryWriter => writer.Write("text", text);

    public static T SetException<T>(this T writer, Exception exception) where T : ILogEntryWriter => writer.Write("exception", TraceJson.OfException(exception));

    public static T SetCallerFilePath<T>(this T writer, string path) where T : ILogEntryWriter => writer.Write("callerFilePath", path);

    public static T SetCallerLineNumber<T>(this T writer, int line) where T : ILogEntryWriter => writer.Write("callerLineNumber", line);

    public static T SetTimestamp<T>(this T writer, DateTimeOffset? timestamp = null) where T : ILogEntryWriter => writer.Write("timestamp", timestamp ?? DateTimeOffset.UtcNow);
}
