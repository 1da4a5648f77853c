namespace Qel.Vo;

/// <summary>Keeps the running downloads, so that the player can cancel them.</summary>
public static class AssetDownloadRequestHolder
{
    static readonly List<ContentDownload> _webRequests = [];

    public static void AbortWebRequests()
    {
        foreach (var request in _webRequests.ToArray()) request.Finish(ContentDownload.DownloadStatus.Aborted);
        _webRequests.Clear();
    }

    internal static void Add(ContentDownload request)
    {
        _webRequests.RemoveAll(earlier => earlier.End.IsCompleted);
        _webRequests.Add(request);
    }
}
