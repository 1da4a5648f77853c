namespace Qel.Vo;

/// <summary>Covers the game while the place changes.</summary>
public sealed partial class LevelLoadingScreen : SceneLookupSingleton<LevelLoadingScreen>
{
    /// <summary>From the moment it begins to cover until all is seen again.</summary>
    public bool IsClosed { get; private set; }
    public bool IsAnimating { get; private set; }

    public void LockScreen() { }

    public void UnlockScreen(bool disableCanvas) { }

    public void CloseView(IngameActivityType screenType) => IsClosed = true;

    public void OpenView(Action? onOpenedAction)
    {
        IsClosed = false;
        onOpenedAction?.Invoke();
    }
}
