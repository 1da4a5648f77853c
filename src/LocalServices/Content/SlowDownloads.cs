using Engine;
using Qel.Vo;

namespace LocalServices.Content;

/// <summary>Simulates missing art that downloads slowly, to show how the game waits for it.</summary>
public sealed class SlowDownloads(float secondsEach, params IEnumerable<string> missingLabels) : IContentDownloads
{
    const long BytesEach = 24 << 20;

    readonly HashSet<string> _missing = [.. missingLabels];

    public Task<long> GetDownloadSize(string label) => Task.FromResult(_missing.Contains(label) ? BytesEach : 0);

    public ContentDownload Download(string label)
    {
        var download = new ContentDownload();
        Bring(label, download).Forget();
        return download;
    }

    async Task Bring(string label, ContentDownload download)
    {
        var start = Clock.RealSeconds;
        while (_missing.Contains(label) && download.Progress < 1)
        {
            await Wait.Frame;
            if (download.End.IsCompleted) return;
            download.Progress = (float)Math.Min(1, (Clock.RealSeconds - start) / secondsEach);
        }
        _missing.Remove(label);
        download.Finish(ContentDownload.DownloadStatus.Succeeded);
    }
}
