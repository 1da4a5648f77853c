namespace Qel.Vo.ManagersLogic;

/// <summary>A service that lives outside all scenes.</summary>
public abstract class BaseManager<T> : IBaseManager where T : BaseManager<T>
{
    static T? _instance;

    /// <summary>Missing until one was registered. A removed one stays until the next takes its place.</summary>
    public static T? Instance => _instance ??= ManagersLocator.Exist<T>() ? ManagersLocator.Get<T>() : null;

    public void UpdateContextInstance() => _instance = ManagersLocator.Get<T>();

    public virtual void Clear() { }
}
