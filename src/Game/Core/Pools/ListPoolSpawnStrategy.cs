namespace Qel.Utils.Pool;

/// <summary>Leaves the copy where the layout of its parent puts it.</summary>
public sealed class ListPoolSpawnStrategy : IPoolSpawnStrategy
{
    public SceneObject SpawnNew(Func<SceneObject> template, SceneObject root)
    {
        var copy = template();
        root.Add(copy);
        return copy;
    }
}
