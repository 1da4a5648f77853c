namespace Qel.Vo;

/// <summary>Sends errors from players' machines to the developers. Members may be called from any thread.</summary>
public interface ICrashReports
{
    /// <summary>When there is no service, no errors are sent.</summary>
    static ICrashReports? Service { get; set; }

    void Report(Exception exception);

    /// <summary>Adds a fact to all later reports, such as the player's id.</summary>
    void Describe(string name, string value);
}
