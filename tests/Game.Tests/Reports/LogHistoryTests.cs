namespace Game.Tests.Reports;

public sealed class LogHistoryTests
{
    [Fact]
    public void The_first_hundred_lines_stay_behind_a_head_about_the_machine()
    {
        var history = new LogHistory(showTimestamp: false);
        for (var i = 1; i <= 250; i++) history.Log($"line {i}");
        var lines = LogHistory.History.Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries).Select(line => line.Trim('\r')).Where(line => line != "").ToList();
        Assert.Equal(105, lines.Count);
        Assert.Equal(($"Version: {ApplicationWrapper.VersionString}", "line 1", "line 100"), (lines[0], lines[5], lines[^1]));
        Assert.Matches(@"^Memory: [1-9]\d+ Mb$", lines[4]);
    }

    [Fact]
    public void Errors_say_where_they_came_from()
    {
        var history = new LogHistory(showTimestamp: true);
        history.LogError("no feathers");
        history.LogException(new IOException("full"));
        var text = history.GetHistory();
        Assert.Matches(@"\n\[\d\d:\d\d:\d\d\.\d{3}\] error: no feathers\r?\n\[[\d:.]+\] error: ", text);
        Assert.Matches(@"\n\[[\d:.]+\] exception: full\r?\n\[[\d:.]+\] exception: [^\n]*\n", text);
        Assert.Contains(nameof(Errors_say_where_they_came_from), text);
    }
}
