namespace Qel.Vo;

/// <summary>A component that makes itself, on an object of its own, when it is first asked for.</summary>
public abstract class SelfCreatingSingleton<T> : Component where T : SelfCreatingSingleton<T>, new()
{
    static T? _instance;

    public static T Instance => _instance.IsAlive() ? _instance : _instance = OpenScene.Place(new T { Object = { Name = typeof(T).Name } });

    public static void Init() => _ = Instance;
}
