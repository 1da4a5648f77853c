namespace Qel.Utils.Pool;

/// <summary>Adds the copy to its parent, whose layout places it.</summary>
public sealed class ListPoolSpawnStrategy : IPoolSpawnStrategy
{
    public SceneObject SpawnNew(Func<SceneObject> template, SceneObject root)
    {
        var copy = template();
        root.Add(copy);
        return copy;
    }
}
