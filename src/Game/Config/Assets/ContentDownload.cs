namespace Qel.Vo;

/// <summary>Art on its way to this machine.</summary>
public sealed class ContentDownload
{
    public enum DownloadStatus { None, Succeeded, Failed, Aborted }

    readonly TaskCompletionSource<DownloadStatus> _end = new();

    /// <summary>0 to 1.</summary>
    public float Progress { get; set; }

    public DownloadStatus Status { get; private set; }

    /// <summary>What waits for it goes on inside the call that finishes it.</summary>
    public Task<DownloadStatus> End => _end.Task;

    /// <summary>The first end counts.</summary>
    public void Finish(DownloadStatus status)
    {
        if (_end.Task.IsCompleted) return;
        Status = status;
        _end.SetResult(status);
    }
}
