namespace Qel.Vo;

/// <summary>The download of one art bundle.</summary>
public sealed class ContentDownload
{
    public enum DownloadStatus { None, Succeeded, Failed, Aborted }

    readonly TaskCompletionSource<DownloadStatus> _end = new();

    /// <summary>From 0 to 1.</summary>
    public float Progress { get; set; }

    public DownloadStatus Status { get; private set; }

    /// <summary>Code that awaits this task continues inside the call of Finish.</summary>
    public Task<DownloadStatus> End => _end.Task;

    /// <summary>Only the first call has an effect.</summary>
    public void Finish(DownloadStatus status)
    {
        if (_end.Task.IsCompleted) return;
        Status = status;
        _end.SetResult(status);
    }
}
