namespace Qel.Vo.UI;

/// <summary>A small sign on the field that can be pressed.</summary>
public class StatusEntity : Component
{
    internal Button _targetButton = null!;

    public virtual SceneObject Transform => Object;
    public Button TargetButton => _targetButton;

    public event Action OnClick
    {
        add => _targetButton.Click += value;
        remove => _targetButton.Click -= value;
    }
}
