namespace Qel.Vo.UI;

/// <summary>Shows different content on a button while it is disabled.</summary>
public sealed class StateButtonWidget : Component
{
    internal Button _button = null!;
    internal SceneObject _enableState = null!, _disableState = null!;

    public Button Button => _button;

    public void SetState(bool isActive)
    {
        _button.Interactable = isActive;
        if (_button.Object.Find<ButtonAnim>() is { } anim) anim.Enabled = isActive;
        (_enableState.Active, _disableState.Active) = (isActive, !isActive);
    }
}
