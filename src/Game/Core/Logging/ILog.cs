namespace Nuvi.Toolbox.Client;

/// <summary>Gets every line that the program logs, from any thread.</summary>
public interface ILog
{
    void Log(string message);

    void LogError(string message);

    void LogException(Exception exception);
}
