namespace Qel.Vo.UI;

/// <summary>The button on the same object goes back. Escape presses it too.</summary>
public sealed class CloseButton : Component
{
    protected override void OnCreated() => Object.Find<Button>()!.Click += UIManager.Instance.Hide;
}
