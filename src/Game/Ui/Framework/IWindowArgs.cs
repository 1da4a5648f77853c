namespace Qel.Vo.UI;

public interface IWindowArgs
{
    /// <summary>True once the thing that the window is about is gone. The window then neither opens nor comes back.</summary>
    bool IsOutdated => false;
}
