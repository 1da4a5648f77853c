namespace Qel.Vo.ManagersLogic;

/// <summary>A service that does not belong to a scene.</summary>
public abstract class BaseManager<T> : IBaseManager where T : BaseManager<T>
{
    static T? _instance;

    /// <summary>Null until a manager is registered. A removed manager stays here until the next one is registered.</summary>
    public static T? Instance => _instance ??= ManagersLocator.Exist<T>() ? ManagersLocator.Get<T>() : null;

    public void UpdateContextInstance() => _instance = ManagersLocator.Get<T>();

    public virtual void Clear() { }
}
