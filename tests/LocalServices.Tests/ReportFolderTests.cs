using LocalServices.Reports;
using Qel.Vo;

public sealed class ReportFolderTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("reports").FullName;

    public void Dispose() => Directory.Delete(_folder, true);

    [Fact]
    public async Task Each_report_is_a_folder_of_its_own_with_the_errors()
    {
        var (reports, errors) = (Path.Combine(_folder, "reports"), Path.Combine(_folder, "errors.log"));
        File.WriteAllText(errors, "no feathers");
        var service = new ReportFolder(reports, errors);
        var report = new UserReport { Summary = "Goose", Fields = { ["Description"] = "Goose \"up\" there" }, Attachments = { new("save", "../save.data", "", [1, 2]) } };
        var progress = new List<float>();
        for (var i = 0; i < 3; i++) Assert.True(await service.Send(report, progress.Add));

        var sent = Directory.GetDirectories(reports);
        Assert.Equal((3, 1), (sent.Length, progress[^1]));
        Assert.All(sent, folder =>
        {
            Assert.Equal(["errors.log", "report.json", "save.data"], Directory.GetFiles(folder).Select(Path.GetFileName).Order());
            using var told = System.Text.Json.JsonDocument.Parse(File.ReadAllText(Path.Combine(folder, "report.json")));
            Assert.Equal("Goose \"up\" there", told.RootElement.GetProperty("Fields").GetProperty("Description").GetString());
        });
    }

    [Fact]
    public async Task What_cannot_be_written_whole_is_not_sent()
    {
        var reports = Path.Combine(_folder, "reports");
        var report = new UserReport { Attachments = { new("picture", "picture.png", "", [1]), new("folder", "", "", [1]) } };
        Assert.False(await new ReportFolder(reports, "").Send(report, _ => { }));
        Assert.Empty(Directory.GetDirectories(reports));

        File.WriteAllText(Path.Combine(_folder, "file"), "");
        Assert.False(await new ReportFolder(Path.Combine(_folder, "file"), "").Send(report, _ => { }));
    }
}
