namespace Qel.Vo;

/// <summary>A component of which the open scenes hold one.</summary>
public abstract class SceneLookupSingleton<T> : Component where T : SceneLookupSingleton<T>
{
    static T? _instance;

    public static T? Instance => _instance.IsAlive() ? _instance : _instance = Scene.First<T>();
}
