namespace Qel.Vo.ManagersLogic;

public interface IBaseManager
{
    /// <summary>Runs when the manager leaves the locator.</summary>
    void Clear();

    /// <summary>Runs when the manager was registered.</summary>
    void UpdateContextInstance() { }
}
