namespace Qel.Utils;

/// <summary>Objects that survive changes of scene, at most one for each name.</summary>
public static class PersistentObjectRegistry
{
    static readonly Dictionary<string, SceneObject> _persistentObjects = [];

    /// <summary>Destroys the object and returns false when another one with its name exists.</summary>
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

    // Ignores destroyed objects, so that their service can be created again.
    static SceneObject? Other(SceneObject sceneObject) =>
        _persistentObjects.GetValueOrDefault(NameOf(sceneObject)) is { } other && other.IsAlive() && other != sceneObject ? other : null;

    static void Register(SceneObject sceneObject)
    {
        _persistentObjects[NameOf(sceneObject)] = sceneObject;
        sceneObject.Survives = true;
    }

    // When the object has no name, as in most templates, the class of its first component is used.
    static string NameOf(SceneObject sceneObject) =>
        sceneObject.Name != "" || sceneObject.Components.IsEmpty ? sceneObject.Name : sceneObject.Components[0].GetType().Name;
}
