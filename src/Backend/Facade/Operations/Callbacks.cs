using System.Runtime.ExceptionServices;

namespace Gaming.Facade.Internal;

/// <summary>Ready-made answers for operations that start other operations.</summary>
public static class Callbacks
{
    public static Task Ignore() => Task.CompletedTask;

    public static Task Ignore<T>(T value) => Task.CompletedTask;

    /// <summary>Raises the error again, keeping the place where it was first raised.</summary>
    public static Task Throw(Exception ex)
    {
        ExceptionDispatchInfo.Throw(ex);
        return Task.CompletedTask;
    }
}
