namespace Qel.Vo;

/// <summary>Stops a level, to go on, to begin again or to go home.</summary>
public sealed class MenuButton : Component
{
    protected override void OnCreated() => Object.Find<Button>()!.Click += () => UIManager.Instance.Show<MenuWindow>();
}
