namespace Qel.Vo;

/// <summary>Takes what players write to the makers.</summary>
public interface IUserReports
{
    /// <summary>Without one no report arrives.</summary>
    static IUserReports? Service { get; set; }

    /// <summary>False when it did not arrive. The progress goes from 0 to 1.</summary>
    Task<bool> Send(UserReport report, Action<float> onProgress);
}
