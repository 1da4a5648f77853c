namespace Qel.Utils.Pool;

/// <summary>A pool of components, each on its own copy of the template.</summary>
public sealed class SceneObjectStackPool<T> : StackPoolBase<T> where T : Component
{
    public SceneObjectStackPool() { }

    public SceneObjectStackPool(Func<SceneObject> template, SceneObject parent) => InitPool(template, parent);

    public IReadOnlyCollection<T> ObjectsNotInPool => HandedOut;

    public void Return(T item)
    {
        if (Forget(item)) Put(item);
    }

    protected override T ElementOf(SceneObject copy) => copy.Get<T>();
}
