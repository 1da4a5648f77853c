namespace Qel.Vo;

/// <summary>The service that sends players' reports to the developers.</summary>
public interface IUserReports
{
    /// <summary>When there is no service, reports cannot be sent.</summary>
    static IUserReports? Service { get; set; }

    /// <summary>Returns false when the report could not be sent. The progress goes from 0 to 1.</summary>
    Task<bool> Send(UserReport report, Action<float> onProgress);
}
