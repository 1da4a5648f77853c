namespace Qel.Utils.Pool;

/// <summary>Hands out sleeping copies and takes them back. One that was destroyed meanwhile is not handed out again.</summary>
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
        // One that falls asleep may give itself back.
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
