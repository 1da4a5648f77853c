namespace Qel.Utils.Pool;

/// <summary>Elements in a lasting order, handed out from the first on and hidden when they are not needed.</summary>
public abstract class ListPoolBase<T> : PoolBase where T : Component
{
    readonly List<T> pool = [];

    public List<T> Pool => pool;
    public int Length => pool.Count;

    /// <summary>The element that was handed out last; -1 before the first one of each redraw.</summary>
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

    /// <summary>Makes a third more than is asked for, when there are too few.</summary>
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
