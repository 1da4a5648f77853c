using ItemType = Qel.Vo.ShopItemConfig.ItemType;

namespace Qel.Vo.UI;

/// <summary>The book of birds. Each kind has a page, where the player can buy eggs, merge birds and read about them.</summary>
[Window("Ui/YourPetsWindow", WindowType.Window, 0)]
public sealed partial class YourPetsWindow : Window
{
    [Inject] internal BirdPointModel _birdPointModel = null!;
    [Inject] internal YourPetsWindowCardController _yourPetsWindowCardController = null!;
    [Inject] internal YourPetsWindowTabController _yourPetsWindowTabController = null!;
    YourPetsWindowTab? _openTab;

    YourPetsWindowArgs Told => (YourPetsWindowArgs)Arguments!;
    IReadOnlyList<YourPetsWindowTab> Tabs => _yourPetsWindowTabController.GetTabs();

    /// <summary>The shop item that sells this egg in the current place.</summary>
    public static ShopItemConfig? FindInShop(Enum egg) =>
        FilterInGameActivity(ShopConfigsStorage.Instance.GetItemsByType(ItemType.eggs) ?? []).FindLast(row => row.GetGoods().Equals(egg));

    public static List<ShopItemConfig> FilterInGameActivity(List<ShopItemConfig> rows) => ShopModel.FilterByGameActivity(rows);

    public override void UpdateWindow()
    {
        AddTabs();
        _birdPointsText.Content = ResourceItem.Amount(_birdPointModel.BirdPoints);
        var (counted, selected) = (_yourPetsWindowCardController.GetCountedActors(), _yourPetsWindowTabController.SelectedTab!);
        foreach (var tab in Tabs)
        {
            tab.Count(counted);
            if (tab != selected) new YourPetsWindowTabUnselectedEvent(tab, tab.Info).Invoke();
        }
        new YourPetsWindowTabSelectedEvent(selected, selected.Info).Invoke();
        UpdateCards(selected);
        if (_openTab != selected) _cards.Place = default;
        if (_openTab != null && _openTab != selected) PageTurn.Play(_cardsPool.ActiveElements());
        _openTab = selected;
    }

    protected override void OnCreated()
    {
        _yourPetsWindowTabController.InitializeController();
        this.On<YourPetsWindowUpdateEvent>(_ =>
        {
            if (IsShown) UpdateWindow();
        });
    }

    protected internal override Standstill Stops => Standstill.Time;

    protected override void OnEnabled() => _yourPetsWindowCardController.InitializeController();

    protected override void OnDisabled() => _yourPetsWindowCardController.ClearController();

    protected override void OnDestroyed() => _yourPetsWindowTabController.ClearController();

    // Kinds that the player has met since the last visit are marked as new.
    void AddTabs()
    {
        var isFirstTime = Tabs.Count == 0;
        foreach (var page in Told.YourPetsWindowData)
        {
            if (Tabs.Any(tab => tab.ChainID == page.ChainID)) continue;
            page.IsNew = !isFirstTime;
            var tab = _tabsPool.GetNext();
            tab.CreateItem(page);
            _yourPetsWindowTabController.Add(tab);
        }
    }

    void UpdateCards(YourPetsWindowTab tab)
    {
        var counts = tab.Info.CountOfType;
        // Highlights the possible merge of the highest type.
        var best = counts.LastOrDefault(entry => YourPetsWindowCardController.GetYourPetsWindowCardType(entry.Key, entry.Value) == YourPetsWindowCardType.Merge5).Key;
        foreach (var (type, count) in counts)
        {
            var isEgg = type is ActorStaticType;
            if (isEgg && FindInShop(type) is { } row) _cardsPool.GetNext().Sell(type, row);
            if (isEgg && count == 0) continue;
            _cardsPool.GetNext().Configurate(type, YourPetsWindowCardController.GetYourPetsWindowCardType(type, count), count, type.Equals(best));
        }
        _cardsPool.DeactNonActive();
    }
}
