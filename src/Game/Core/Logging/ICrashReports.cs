namespace Qel.Vo;

/// <summary>Tells the game's makers what went wrong on a player's machine. May be called from any thread.</summary>
public interface ICrashReports
{
    /// <summary>Nothing is told until a service is there.</summary>
    static ICrashReports? Service { get; set; }

    void Report(Exception exception);

    /// <summary>A fact that later reports carry, such as the player's id.</summary>
    void Describe(string name, string value);
}
