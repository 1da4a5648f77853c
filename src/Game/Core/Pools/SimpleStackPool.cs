/*
 * GetNext takes an object from the stack, or creates one, and records it as lent; Return accepts
 * only recorded objects and stacks them again.
 */
namespace Qel.Utils.Pool;

/// <summary>A pool of plain objects that are in no scene.</summary>
public sealed class SimpleStackPool<T> where T : class, new()
{
    readonly Stack<T> _pool = [];
    readonly HashSet<T> _notInPool = [];

    public IReadOnlyCollection<T> NotInPool => _notInPool;
    public bool HaveNotInPool => _notInPool.Count > 0;

    public T GetNext()
    {
        if (!_pool.TryPop(out var element)) element = new();
        _notInPool.Add(element);
        return element;
    }

    public void Return(T poolElem)
    {
        // An object returned twice is ignored the second time, so it cannot be handed to two
        // users.
        if (!_notInPool.Remove(poolElem)) return;
        (poolElem as IPoolReturnCallback)?.OnReturnToPool();
        _pool.Push(poolElem);
    }

    public void ReturnAll()
    {
        // Return changes the set, so the loop needs a copy.
        foreach (var element in _notInPool.ToArray()) Return(element);
    }
}
