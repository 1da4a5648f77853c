namespace Qel.Vo;

/// <summary>New widgets get what they need from the scene that they are put into. They wake in their place.</summary>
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
