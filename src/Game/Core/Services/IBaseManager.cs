namespace Qel.Vo.ManagersLogic;

public interface IBaseManager
{
    /// <summary>Called when the manager is removed from the locator.</summary>
    void Clear();

    /// <summary>Called when the manager has been registered.</summary>
    void UpdateContextInstance() { }
}
