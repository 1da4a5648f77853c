namespace Qel.Vo;

/// <summary>Holds saves back while the field is between two states. Each is disposed once.</summary>
public sealed class SaveBlockingTransaction : IDisposable
{
    static int _counter;

    public SaveBlockingTransaction() => Interlocked.Increment(ref _counter);

    public static bool IsBlocking => Volatile.Read(ref _counter) > 0;

    public void Dispose() => Interlocked.Decrement(ref _counter);
}
