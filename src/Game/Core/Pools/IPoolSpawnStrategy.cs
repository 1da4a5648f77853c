namespace Qel.Utils.Pool;

/// <summary>How a pool makes one more copy of its template.</summary>
public interface IPoolSpawnStrategy
{
    SceneObject SpawnNew(Func<SceneObject> template, SceneObject root);
}
