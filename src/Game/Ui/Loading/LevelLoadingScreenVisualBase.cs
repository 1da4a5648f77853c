namespace Qel.Vo;

/// <summary>Base of the pictures that cover the game while the place changes.</summary>
public abstract class LevelLoadingScreenVisualBase : Component
{
    public abstract void CloseView(Action onComplete);

    /// <summary>Shows the game again. The picture destroys itself afterwards.</summary>
    public abstract void OpenView(Action onComplete);
}
