using ItemType = Qel.Vo.ShopItemConfig.ItemType;

namespace Qel.Vo.UI;

/// <summary>The book of birds: one page a kind, with all that the player has of it, to buy, to merge and to read about.</summary>
[Window("Ui/YourPetsWindow", WindowType.Window, 0)]
public sealed partial class YourPetsWindow : Window
{
    [Inject] internal IPlaygroundLayersContainer _core = null!;
    [Inject] internal BirdPointModel _birdPointModel = null!;
    [Inject] internal YourPetsWindowCardController _yourPetsWindowCardController = null!;
    [Inject] internal YourPetsWindowTabController _yourPetsWindowTabController = null!;

    YourPetsWindowArgs Told => (YourPetsWindowArgs)Arguments!;
    IReadOnlyList<YourPetsWindowTab> Tabs => _yourPetsWindowTabController.GetTabs();

    /// <summary>The row by which an egg is sold here.</summary>
    public static ShopItemConfig? FindInShop(Enum egg) =>
        FilterInGameActivity(ShopConfigsStorage.Instance.GetItemsByType(ItemType.eggs) ?? []).FindLast(row => row.GetGoods().Equals(egg));

    public static List<ShopItemConfig> FilterInGameActivity(List<ShopItemConfig> rows) => ShopModel.FilterByGameActivity(rows);

    public override void UpdateWindow()
    {
        AddTabs();
        _birdPointsText.Content = ResourceItem.Amount(_birdPointModel.BirdPoints);
        UpdateTabs();
        UpdateCards(_yourPetsWindowTabController.SelectedTab!);
        foreach (var tab in Tabs) tab.TabViewChanged(tab == _yourPetsWindowTabController.SelectedTab);
    }

    protected override void OnCreated()
    {
        _yourPetsWindowCardController.InitializeController();
        _yourPetsWindowTabController.InitializeController();
        EventObserversDisposer.BindGameEventObserver<YourPetsWindowUpdateEvent>(this, _ =>
        {
            if (IsShown) UpdateWindow();
        });
    }

    protected override void OnEnabled() => TimeController.PauseTime();

    protected override void OnDisabled() => TimeController.ResumeTime();

    protected override void OnDestroyed()
    {
        EventObserversDisposer.ClearEventObservers(this);
        _yourPetsWindowCardController.ClearController();
        _yourPetsWindowTabController.ClearController();
    }

    // Kinds that were met since the last time come with a mark.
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

    void UpdateTabs()
    {
        foreach (var tab in Tabs) tab.Info = new(tab.ChainActorsType);
        var actors = _core.ActorsLayer;
        foreach (var type in actors.StaticActors.Where(_yourPetsWindowCardController.ActorIsValid).Cast<Actor>().Concat(actors.DynamicActors).Select(actor => actor.Data!.CurType))
            foreach (var tab in Tabs) tab.Info.Count(type);
    }

    void UpdateCards(YourPetsWindowTab tab)
    {
        var counts = tab.Info.CountOfType;
        // The dearest merge is the one to do.
        var best = counts.LastOrDefault(entry => YourPetsWindowCardController.GetYourPetsWindowCardType(entry.Value, CanGrow(entry.Key)) == YourPetsWindowCardType.Merge5).Key;
        foreach (var (type, count) in counts)
        {
            var isEgg = type is ActorStaticType;
            if (isEgg && FindInShop(type) is { } row) _cardsPool.GetNext().Sell(type, row);
            if (isEgg && count == 0) continue;
            _cardsPool.GetNext().Configurate(type, YourPetsWindowCardController.GetYourPetsWindowCardType(count, CanGrow(type)), count, type.Equals(best));
        }
        _cardsPool.DeactNonActive();
    }

    static bool CanGrow(Enum type) => ActorConfigStorage.Instance.GetActorConfig(type)!.IsHaveEvolve;
}
