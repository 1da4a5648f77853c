namespace Qel.Vo;

/// <summary>Adds new widgets to the scene while they are inactive, so that they start only after the scene has set them up.</summary>
public sealed class HudPoolSpawnStrategy : IPoolSpawnStrategy
{
    public SceneObject SpawnNew(Func<SceneObject> template, SceneObject root)
    {
        var copy = template();
        copy.Active = false;
        root.Add(copy);
        return copy;
    }
}
