namespace Qel.Utils;

/// <summary>Objects that stay when the scene changes, one of each name.</summary>
public static class PersistentObjectRegistry
{
    static readonly Dictionary<string, SceneObject> _persistentObjects = [];

    /// <summary>False when another one of this name is there: the new one is destroyed.</summary>
    public static bool AddSingle(SceneObject sceneObject)
    {
        if (Other(sceneObject) != null)
        {
            sceneObject.Destroy();
            return false;
        }
        Register(sceneObject);
        return true;
    }

    public static void AddReplace(SceneObject sceneObject)
    {
        Other(sceneObject)?.Destroy();
        Register(sceneObject);
    }

    // A destroyed one makes room, or its service would be missing until the game is started again.
    static SceneObject? Other(SceneObject sceneObject) =>
        _persistentObjects.GetValueOrDefault(NameOf(sceneObject)) is { } other && other.IsAlive() && other != sceneObject ? other : null;

    static void Register(SceneObject sceneObject)
    {
        _persistentObjects[NameOf(sceneObject)] = sceneObject;
        sceneObject.Survives = true;
    }

    // Templates seldom name their objects; then the class that looks after it does.
    static string NameOf(SceneObject sceneObject) =>
        sceneObject.Name != "" || sceneObject.Components.IsEmpty ? sceneObject.Name : sceneObject.Components[0].GetType().Name;
}
