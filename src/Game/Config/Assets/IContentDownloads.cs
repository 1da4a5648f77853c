namespace Qel.Vo;

/// <summary>The service that brings art which is not on this machine.</summary>
public interface IContentDownloads
{
    /// <summary>Without a service everything is installed.</summary>
    static IContentDownloads? Service { get; set; }

    /// <summary>Bytes that are still missing.</summary>
    Task<long> GetDownloadSize(string label);

    /// <summary>Begins at once, and calls Finish in the end.</summary>
    ContentDownload Download(string label);
}
