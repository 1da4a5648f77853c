namespace Nuvi.Toolbox.Client;

/// <summary>Receives every line that the program logs, on any thread.</summary>
public interface ILog
{
    void Log(string message);

    void LogError(string message);

    void LogException(Exception exception);
}
