namespace Qel.Utils.Pool;

/// <summary>Places a new copy far above the field, so that it is invisible until its user moves it.</summary>
public sealed class SceneObjectPoolSpawnStrategy : IPoolSpawnStrategy
{
    static readonly Vector3 _outOfSight = new(0, 100000, 0);

    public SceneObject SpawnNew(Func<SceneObject> template, SceneObject root)
    {
        var copy = template();
        var isActive = copy.Active;
        copy.Active = false;                // wakes only after it has been moved
        root.Add(copy);
        (copy.WorldPosition, copy.WorldAngles) = (_outOfSight, default);
        copy.Active = isActive;
        return copy;
    }
}
