namespace Qel.Vo.ManagersLogic;

/// <summary>A service that lives outside all scenes.</summary>
public abstract class BaseManager<T> : IBaseManager where T : BaseManager<T>
{
    /// <summary>Missing until one was registered.</summary>
    public static T? Instance => default;

    public virtual void Clear() { }
}
