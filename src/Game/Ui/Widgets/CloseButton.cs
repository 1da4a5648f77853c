namespace Qel.Vo.UI;

public sealed class CloseButton : Component;
