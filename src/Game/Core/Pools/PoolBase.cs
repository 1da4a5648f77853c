/*
 * Subclasses get new copies from Spawn, which passes the template and parent from InitPool to a
 * spawn strategy, so InitPool must come first.
 */
namespace Qel.Utils.Pool;

/// <summary>Reuses copies of a template instead of destroying them.</summary>
public abstract class PoolBase
{
    Func<SceneObject> template = null!;
    SceneObject parent = null!;
    IPoolSpawnStrategy? _spawnStrategy;

    public Func<SceneObject> Template => template;
    public SceneObject Parent => parent;

    public void InitPool(Func<SceneObject> template, SceneObject parent) => (this.template, this.parent) = (template, parent);

    public void SetSpawnStrategy(IPoolSpawnStrategy spawnStrategy) => _spawnStrategy = spawnStrategy;

    protected abstract IPoolSpawnStrategy DefaultStrategy { get; }

    /// <summary>
    /// The default strategy is created at the first spawn and then kept, unless SetSpawnStrategy
    /// sets another.
    /// </summary>
    protected SceneObject Spawn() => (_spawnStrategy ??= DefaultStrategy).SpawnNew(template, parent);
}
