namespace Qel.Utils.Pool;

/// <summary>The rows, cards or buttons of a window. To redraw, call GetNext for each item, then DeactNonActive.</summary>
public sealed class UIListPool<T> : ListPoolBase<T> where T : Component
{
    public UIListPool() { }

    public UIListPool(Func<SceneObject> template, SceneObject parent, int count = 0) => InitPool(template, parent, count);

    /// <summary>Converts the pool to the parent of its elements, so that a window's template can list the pool as a part.</summary>
    public static implicit operator SceneObject(UIListPool<T> pool) => pool.Parent;

    public override void AddElem(int count, int fromAdd)
    {
        for (; count > 0; count--) Pool.Add(SpawnNewElem());
    }

    public T SpawnNewElem()
    {
        var element = Spawn().Get<T>();
        element.Object.Active = false;
        (element as IPoolInitable)?.InitPoolElement();
        return element;
    }

    public T GetNext()
    {
        CheckSize(LastActiveIndex + 2);
        var index = LastActiveIndex + 1;
        if (!Pool[index].IsAlive()) Replace(index);
        Pool[index].Object.Active = true;
        return this[index];
    }

    public override void DeactNonActive()
    {
        for (var i = LastActiveIndex + 1; i < Length; i++) if (Pool[i].IsAlive()) Pool[i].Object.Active = false;
        base.DeactNonActive();
    }

    /// <summary>The elements before the first hidden one.</summary>
    public IEnumerable<T> ActiveElements() => Pool.Where(element => element.IsAlive()).TakeWhile(element => element.Object.Active);

    void Replace(int index)
    {
        Pool[index] = SpawnNewElem();
        Pool[index].Object.Index = index;
    }
}
