/*
 * Reports an error text as "internal_error". The home folder is replaced by "~" only in the
 * parameters; Text keeps it.
 */
using Nuvi;

namespace Qel.Vo;

public sealed class AnalyticGameLog(AnalyticGameLog.LogType logType, string text) : AnalyticEventBase("internal_error")
{
    public enum LogType { Error, Exception }

    public LogType Type { get; } = logType;
    public string Text { get; } = text;

    public override Dictionary<string, object> GetParams() => base.GetParams().With("error_text", AnalyticEventHelpers.WithoutFolders(Text)).With("type", Type.GetDescription());
}
