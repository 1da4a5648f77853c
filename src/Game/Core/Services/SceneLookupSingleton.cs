namespace Qel.Vo;

/// <summary>A component with a single instance, found in the open scenes.</summary>
public abstract class SceneLookupSingleton<T> : Component where T : SceneLookupSingleton<T>
{
    static T? _instance;

    public static T? Instance => _instance.IsAlive() ? _instance : _instance = Scene.First<T>();
}
