namespace Qel.Utils.Pool;

/// <summary>A pool with a fixed order. Elements are handed out from the first on, and unused ones are hidden.</summary>
public abstract class ListPoolBase<T> : PoolBase where T : Component
{
    readonly List<T> pool = [];

    public List<T> Pool => pool;
    public int Length => pool.Count;

    /// <summary>The index of the element handed out last, or -1 when a redraw begins.</summary>
    public int LastActiveIndex { get; set; } = -1;

    protected override IPoolSpawnStrategy DefaultStrategy => new ListPoolSpawnStrategy();

    public T this[int i]
    {
        get
        {
            LastActiveIndex = i;
            return pool[i];
        }
    }

    public void InitPool(Func<SceneObject> template, SceneObject parent, int startSize)
    {
        InitPool(template, parent);
        AddElem(startSize, 0);
    }

    /// <summary>When there are too few elements, creates a third more than requested.</summary>
    public void CheckSize(int size)
    {
        if (Length < size) AddElem(size + size / 3 - Length, Length);
    }

    public abstract void AddElem(int count, int fromAdd);

    public virtual void DeactNonActive() => LastActiveIndex = -1;

    public virtual void DeactiveAll()
    {
        LastActiveIndex = -1;
        DeactNonActive();
    }
}
