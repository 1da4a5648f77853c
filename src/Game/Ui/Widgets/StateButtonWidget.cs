namespace Qel.Vo.UI;

/// <summary>A button that looks different while it cannot be pressed.</summary>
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
