namespace Qel.Vo;

/// <summary>Holds the tabs of the book of birds, and selects one of them.</summary>
public sealed class YourPetsWindowTabController
{
    [Inject] internal ActorDiscoveringModel? _curDiscoveringModel;
    readonly List<YourPetsWindowTab> _tabs = [];

    public YourPetsWindowTab? SelectedTab { get; private set; }

    public IReadOnlyList<YourPetsWindowTab> GetTabs() => _tabs;

    public ActorDiscoveringModel? GetActorDiscoveringModel() => _curDiscoveringModel;

    public YourPetsWindowData ConfigurateItemData(int tabID, int chainID) =>
        new(tabID, chainID, [.. (ActorConfigStorage.Instance.GetItemsChain(chainID) ?? []).Select(row => row.ObjectTypeGeneric!)]);

    public void InitializeController() => this.On<YourPetsWindowTabTapEvent>(OnTabTap);

    /// <summary>Called when the scene ends and its tabs are destroyed.</summary>
    public void ClearController()
    {
        EventObserversDisposer.ClearEventObservers(this);
        _tabs.Clear();
        SelectedTab = null;
    }

    public void OnTabTap(YourPetsWindowTabTapEvent e) => Select(e.YourPetsWindowTab);

    public void OnTabPressed(ActorDynamicType type)
    {
        var chain = ActorConfigStorage.Instance.GetDynamicObject(type)?.Merge_chain_id;
        if (_tabs.Find(tab => tab.ChainID == chain) is { } found) Select(found);
    }

    internal void Add(YourPetsWindowTab tab)
    {
        _tabs.Add(tab);
        SortTabs();
        SelectedTab ??= tab;
    }

    void SortTabs()
    {
        _tabs.Sort();
        foreach (var tab in _tabs) tab.Object.Index = int.MaxValue;
    }

    void Select(YourPetsWindowTab tab)
    {
        if (tab == SelectedTab) return;
        SelectedTab = tab;
        new YourPetsWindowUpdateEvent().Invoke();
    }
}
