using System.Globalization;
using System.Text.Json;
using Qel.Vo;

namespace LocalServices.Reports;

/// <summary>Replaces the service for players' reports: writes each into a folder, together with the error log.</summary>
public sealed class ReportFolder(string folder, string errorLog) : IUserReports
{
    static readonly JsonSerializerOptions _readable = new() { WriteIndented = true };

    public async Task<bool> Send(UserReport report, Action<float> onProgress)
    {
        // The folder gets its final name when it is complete.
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
