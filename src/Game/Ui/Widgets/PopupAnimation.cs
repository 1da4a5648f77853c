namespace Qel.Vo.UI;

public partial class PopupAnimation : WindowAnimation
{
    internal SceneObject _root = null!;
    internal Picture _darkBG = null!;
    internal CanvasGroup? _panelGroup;
    internal float[] _bounces = [1.05f, 1];
    internal float AnimTime = .2f;
}
