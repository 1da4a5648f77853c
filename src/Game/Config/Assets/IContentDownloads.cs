namespace Qel.Vo;

/// <summary>The service that downloads art missing on this machine.</summary>
public interface IContentDownloads
{
    /// <summary>When there is no service, all art counts as installed.</summary>
    static IContentDownloads? Service { get; set; }

    /// <summary>The number of bytes still missing.</summary>
    Task<long> GetDownloadSize(string label);

    /// <summary>Starts the download at once. The service calls Finish on the result when it ends.</summary>
    ContentDownload Download(string label);
}
