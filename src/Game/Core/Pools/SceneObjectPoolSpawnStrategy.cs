namespace Qel.Utils.Pool;

/// <summary>Puts a fresh copy far above the field: out of sight until its user places it.</summary>
public sealed class SceneObjectPoolSpawnStrategy : IPoolSpawnStrategy
{
    static readonly Vector3 _outOfSight = new(0, 100000, 0);

    public SceneObject SpawnNew(Func<SceneObject> template, SceneObject root)
    {
        var copy = template();
        var isActive = copy.Active;
        copy.Active = false;                // it wakes in its place
        root.Add(copy);
        (copy.WorldPosition, copy.WorldAngles) = (_outOfSight, default);
        copy.Active = isActive;
        return copy;
    }
}
