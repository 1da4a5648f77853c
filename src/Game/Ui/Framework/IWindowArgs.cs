namespace Qel.Vo.UI;

public interface IWindowArgs;
