namespace Qel.Vo;

/// <summary>A component with a single instance, created on first use on an object of its own.</summary>
public abstract class SelfCreatingSingleton<T> : Component where T : SelfCreatingSingleton<T>, new()
{
    static T? _instance;

    public static T Instance => _instance.IsAlive() ? _instance : _instance = OpenScene.Place(new T { Object = { Name = typeof(T).Name } });

    public static void Init() => _ = Instance;
}
