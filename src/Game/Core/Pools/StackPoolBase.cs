namespace Qel.Utils.Pool;

/// <summary>Hands out inactive copies and takes them back. Copies that have been destroyed are skipped.</summary>
public abstract class StackPoolBase<T> : PoolBase where T : class, IPart
{
    readonly HashSet<T> _objectsNotInPool = [];

    public Stack<T> Pool { get; } = [];

    protected override IPoolSpawnStrategy DefaultStrategy => new SceneObjectPoolSpawnStrategy();
    protected IReadOnlyCollection<T> HandedOut => _objectsNotInPool;

    public void AddItems(int count)
    {
        for (; count > 0; count--)
        {
            var item = ElementOf(Spawn());
            item.Object.Active = false;
            Pool.Push(item);
        }
    }

    public T GetNext()
    {
        T? item;
        while (!Pool.TryPop(out item) || !item.IsAlive()) if (Pool.Count == 0) AddItems(1);
        _objectsNotInPool.Add(item);
        item.Object.Active = true;
        return item;
    }

    public void ReturnAll()
    {
        // The loop needs a copy, because an object may return itself when it is deactivated.
        var items = _objectsNotInPool.ToArray();
        _objectsNotInPool.Clear();
        foreach (var item in items) Put(item);
    }

    protected abstract T ElementOf(SceneObject copy);

    protected bool Forget(T item) => _objectsNotInPool.Remove(item);

    protected void Put(T item)
    {
        if (!item.IsAlive()) return;
        item.Object.Active = false;
        item.Object.MoveUnder(Parent);
        Pool.Push(item);
    }
}
