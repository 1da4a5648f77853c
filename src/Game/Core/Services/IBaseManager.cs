namespace Qel.Vo.ManagersLogic;

public interface IBaseManager
{
    /// <summary>Runs when the manager leaves the locator.</summary>
    void Clear();
}
