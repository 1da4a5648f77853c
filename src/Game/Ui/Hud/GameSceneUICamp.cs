namespace Qel.Vo;

public sealed class GameSceneUICamp : GameSceneUIHomeBase
{
    internal SceneObject _panelRectTransform = null!;

    public override void OnStateEnabled()
    {
        base.OnStateEnabled();
        Layout.Rebuild(_panelRectTransform);
    }
}
