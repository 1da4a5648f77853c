namespace Qel.Vo;

/// <summary>For the game's makers: all events of their own play, in a file.</summary>
public sealed class AnalyticEventFileLogger
{
    readonly GrowingFile _file = new(Path.Combine(ApplicationWrapper.DataPath, "analytic_log.txt"));

    public void Log(string text) => _file.Add($"{text}\n____________\n");
}
