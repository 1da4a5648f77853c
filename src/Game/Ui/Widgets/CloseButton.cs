namespace Qel.Vo.UI;

/// <summary>Lets the button on the same object close the topmost window. Escape presses it too.</summary>
public sealed class CloseButton : Component
{
    protected override void OnCreated() => Object.Find<Button>()!.Click += UIManager.Instance.Hide;
}
