namespace Qel.Vo;

/// <summary>Blocks saving until it is disposed, while the field is in the middle of a change. Dispose each instance exactly once.</summary>
public sealed class SaveBlockingTransaction : IDisposable
{
    static int _counter;

    public SaveBlockingTransaction() => Interlocked.Increment(ref _counter);

    public static bool IsBlocking => Volatile.Read(ref _counter) > 0;

    public void Dispose() => Interlocked.Decrement(ref _counter);
}
