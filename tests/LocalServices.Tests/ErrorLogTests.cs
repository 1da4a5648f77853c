using LocalServices.Reports;

public sealed class ErrorLogTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("errors").FullName;

    public void Dispose() => Directory.Delete(_folder, true);

    [Fact]
    public void Each_error_is_written_once_with_what_is_known_and_the_file_stays_small()
    {
        var path = Path.Combine(_folder, "errors.log");
        var log = new ErrorLog(path);
        log.Describe("Environment", "Development");
        for (var i = 0; i < 100; i++) log.Report(new IOException("no feathers"));
        var text = File.ReadAllText(path);
        Assert.Contains("Environment Development", text);
        Assert.Equal(2, text.Split("no feathers").Length);

        for (var i = 0; i < 40; i++) log.Report(new IOException($"{i}" + new string('x', 100_000)));
        Assert.True(new FileInfo(path).Length < 1_500_000);
        Assert.Contains("39xxx", File.ReadAllText(path));
    }

    [Fact]
    public void A_folder_that_is_gone_stops_nobody() => new ErrorLog(Path.Combine(_folder, "gone", "errors.log")).Report(new IOException("full"));
}
