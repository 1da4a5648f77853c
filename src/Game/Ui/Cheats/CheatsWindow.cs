namespace Qel.Vo;

/// <summary>The list of cheats for developers. The game itself never opens it; until it is open, adding a cheat does nothing.</summary>
public sealed partial class CheatsWindow : Component
{
    static CheatsWindow? _open;

    readonly List<CheatItemBase> _items = [];

    public static void AddCheat<T>(Action<T> initer, ActiveScene scene) where T : CheatItemBase, new()
    {
        if (!_open.IsAlive()) return;
        var item = new T();
        item.Configurate(scene);
        initer(item);
        _open._items.Add(item);
        _open._list.Add(item);
    }

    /// <summary>Dispose the returned object to remove the button.</summary>
    internal static IDisposable? AddButton(string name, Action callback, bool forceClose = false, ActiveScene scene = ActiveScene.GameScene)
    {
        CheatButton? added = null;
        AddCheat<CheatButton>(button => added = button.SetButtonName(name).SetButtonCallback(callback, forceClose), scene);
        return added;
    }

    internal static void AddChoice<T>(string name, IReadOnlyList<T> options, Func<T, string> nameOf, Action<T> choose, ActiveScene scene = ActiveScene.GameScene) => AddCheat<CheatButtonDropdown>(
        item => item.SetDropdownOptions(options.Select(nameOf)).SetButtonName(name).SetButtonCallback(() => choose(options[item.CurIndex]), forceClose: true), scene);

    public static void AddPopup<T>(string buttonName, Action<T> initer, ActiveScene scene) where T : CheatPopupBase, new() => AddCheat<CheatButtonPopup>(button =>
    {
        var popup = new T();
        initer(popup);
        button.SetPopup(popup).SetButtonName(buttonName);
    }, scene);

    /// <summary>Places a popup above the list.</summary>
    internal static void Hold(CheatPopupBase popup) => _open!._panel.Parent!.Add(popup);

    public static void Close()
    {
        if (_open.IsAlive()) _open._panel.Active = false;
    }

    /// <summary>Removes the cheats of a scene that ends.</summary>
    public static void CleanContext(ActiveScene scene)
    {
        if (!_open.IsAlive()) return;
        foreach (var item in _open._items.Where(item => item.Scene == scene)) item.Dispose();
        _open._items.RemoveAll(item => item.Scene == scene);
    }

    protected override void OnCreated()
    {
        (_open, Object.Survives) = (this, true);
        _openButton.Click += () => _panel.Active ^= true;
    }
}
