namespace Qel.Vo;

/// <summary>Writes all events to a file, for developers.</summary>
public sealed class AnalyticEventFileLogger
{
    readonly GrowingFile _file = new(Path.Combine(ApplicationWrapper.DataPath, "analytic_log.txt"));

    public void Log(string text) => _file.Add($"{text}\n____________\n");
}
