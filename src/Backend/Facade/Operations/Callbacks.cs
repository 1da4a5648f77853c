using System.Runtime.ExceptionServices;

namespace Gaming.Facade.Internal;

/// <summary>Callbacks for operations that start other operations.</summary>
public static class Callbacks
{
    public static Task Ignore() => Task.CompletedTask;

    public static Task Ignore<T>(T value) => Task.CompletedTask;

    /// <summary>Throws the exception again and keeps its stack trace.</summary>
    public static Task Throw(Exception ex)
    {
        ExceptionDispatchInfo.Throw(ex);
        return Task.CompletedTask;
    }
}
