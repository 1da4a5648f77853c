namespace Qel.Vo;

/// <summary>Shows live values above the game. Only developer tools add it.</summary>
public sealed class StatMonitoringManager : Component
{
    const int OverLoadingScreens = 150;

    static StatMonitoringManager? _instance;

    readonly SceneObject _root;

    public StatMonitoringManager() => Build(new SceneObject(new OverlayCanvasSortingOrder(SortOrderGroup.SceneLoading, OverLoadingScreens), [
        Framed(Art.ui_toast, 34, [_root = Column(2, []).Fill(20, 8, 20, 12)]).At(Left, 100, 120).Size(300, 204),
    ]));

    public static void AddStatMonitor<T>() where T : StatMonitorBase, new()
    {
        if (_instance.IsAlive()) _instance._root.Add(new T());
    }

    protected override void OnCreated()
    {
        (_instance, Object.Survives) = (this, true);
        CheatsWindow.AddButton("Toggle monitoring", () => Object.Active ^= true, forceClose: true, scene: ActiveScene.None);
    }
}
