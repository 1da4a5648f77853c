namespace Qel.Utils.Pool;

/// <summary>Creates and places a new copy of a pool's template.</summary>
public interface IPoolSpawnStrategy
{
    SceneObject SpawnNew(Func<SceneObject> template, SceneObject root);
}
