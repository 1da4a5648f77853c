namespace Qel.Vo;

/// <summary>Opens the menu of a level, where the player can continue, restart or leave.</summary>
public sealed class MenuButton : Component
{
    protected override void OnCreated()
    {
        Object.Find<Button>()!.Click += () => UIManager.Instance.Show<MenuWindow>();
        this.On<OnLevelCompleteEvent>(_ => Object.Active = false);
    }
}
