using System.Globalization;
using System.Text.Json;
using Qel.Vo;

namespace LocalServices.Reports;

/// <summary>Stands in for the service that takes players' reports: each becomes a folder that can be handed on, with the log of errors.</summary>
public sealed class ReportFolder(string folder, string errorLog) : IUserReports
{
    static readonly JsonSerializerOptions _readable = new() { WriteIndented = true };

    public async Task<bool> Send(UserReport report, Action<float> onProgress)
    {
        // Half a report is none: it gets its name when all is written.
        var unfinished = Path.Combine(folder, $".{Guid.NewGuid():N}");
        try
        {
            Directory.CreateDirectory(unfinished);
            await File.WriteAllTextAsync(Path.Combine(unfinished, "report.json"), JsonSerializer.Serialize(
                new { report.Summary, report.Fields, report.DeviceMetadata, report.Dimensions, report.Events }, _readable));
            foreach (var (done, attachment) in report.Attachments.Index())
            {
                onProgress(done / (float)report.Attachments.Count);
                await File.WriteAllBytesAsync(Path.Combine(unfinished, Path.GetFileName(attachment.FileName)), attachment.Content);
            }
            if (File.Exists(errorLog)) File.Copy(errorLog, Path.Combine(unfinished, Path.GetFileName(errorLog)));
            Directory.Move(unfinished, NewName());
            onProgress(1);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Discard(unfinished);
            return false;
        }
    }

    static void Discard(string unfinished)
    {
        try { Directory.Delete(unfinished, recursive: true); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }
    }

    string NewName()
    {
        var name = Path.Combine(folder, DateTime.Now.ToString("yyyy-MM-dd HH.mm.ss", CultureInfo.InvariantCulture));
        for (var (first, i) = (name, 2); Directory.Exists(name); i++) name = $"{first} ({i})";
        return name;
    }
}
