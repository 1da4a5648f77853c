namespace Nuvi.Sketch;

/// <summary>Opens and closes every window by its class.</summary>
public sealed partial class UIManager : Component
{
    /// <summary>That of the newest scene; before the first one, a manager without windows.</summary>
    public static UIManager Instance { get; private set; } = new();

    public UiFilter UiFilter { get; } = new();
    public UIStack Stack { get; } = new();

    public void Show<T>(IWindowArgs? args = null) where T : Window { }

    public void Hide<T>() where T : Window { }

    public void Hide() { }

    public void HideAll() { }

    public bool IsWindowShown<T>() where T : Window => default;

    public bool IsWindowActive<T>(bool checkPending) where T : Window => default;

    public bool IsWindowActiveOrBuffered<T>(bool checkPending) where T : Window => default;

    public Window? GetTopWindow() => default;
}
