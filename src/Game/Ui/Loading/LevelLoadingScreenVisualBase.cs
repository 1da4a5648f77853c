namespace Qel.Vo;

/// <summary>What covers the game while the place changes.</summary>
public abstract class LevelLoadingScreenVisualBase : Component
{
    public abstract void CloseView(Action onComplete);

    /// <summary>It is gone afterwards.</summary>
    public abstract void OpenView(Action onComplete);
}
