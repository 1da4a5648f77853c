namespace Qel.Utils.Pool;

/// <summary>A pool of whole objects. Objects from elsewhere can be returned to it, too.</summary>
public sealed class SceneObjectPool : StackPoolBase<SceneObject>
{
    public SceneObjectPool(Func<SceneObject> template, SceneObject parent) => InitPool(template, parent);

    public IReadOnlyCollection<SceneObject> ActiveObjects => HandedOut;

    public void Return(SceneObject item)
    {
        Forget(item);
        Put(item);
    }

    protected override SceneObject ElementOf(SceneObject copy) => copy;
}
