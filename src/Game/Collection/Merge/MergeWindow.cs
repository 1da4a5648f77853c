namespace Qel.Vo;

/// <summary>Shows the kinds of birds that can live in this place, with a card for each bird and egg on the land.</summary>
[Window("Ui/MergeWindow", WindowType.Window, 0)]
public sealed partial class MergeWindow : Window
{
    [Inject] internal BirdPointModel _birdPointModel = null!;
    [Inject] internal ActorDiscoveringModel CurDiscoveringModel = null!;
    [Inject] internal YourPetsWindowCardController _cardController = null!;
    [Inject] internal YourPetsWindowTabController _tabController = null!;

    public MergeWindowTab? SelectedTab { get; private set; }

    public override void UpdateWindow()
    {
        (_birdPointsText.Content, _discoveredText.Content) = (ResourceItem.Amount(_birdPointModel.BirdPoints), $"{CurDiscoveringModel.DiscoveredActorsCount}");
        if (!IsComingBack) _cards.Place = default;
        ShowTabs();
        ShowCards();
    }

    protected override void OnCreated()
    {
        foreach (var (place, chain) in YourPetsManager.GetBirdChains().Index()) _tabs.GetNext().CreateItem(_tabController.ConfigurateItemData(place, chain));
        this.On<OnMergeWindowTabClick>(e =>
        {
            SelectedTab = _tabs.ActiveElements().First(tab => tab.ChainID == e.ID);
            UpdateWindow();
            _cards.Place = default;
        });
        // Closes the window after a purchase, so that the player sees the new egg on the land.
        this.On<YourPetsWindowUpdateEvent>(_ => UIManager.Instance.Hide<MergeWindow>());
    }

    protected internal override Standstill Stops => Standstill.Time;

    protected override void OnEnabled() => _cardController.InitializeController();

    protected override void OnDisabled() => _cardController.ClearController();

    // Kinds that the player has met come first.
    void ShowTabs()
    {
        var (tabs, counted) = (_tabs.ActiveElements().ToList(), _cardController.GetCountedActors());
        foreach (var tab in tabs) tab.Count(counted);
        SelectedTab ??= tabs.Find(tab => CurDiscoveringModel.IsChainDiscovered(tab.ChainID));
        foreach (var tab in tabs) tab.Show(CurDiscoveringModel.IsChainDiscovered(tab.ChainID), tab == SelectedTab);
        foreach (var tab in tabs.OrderBy(tab => tab.IsLockedStateNow).ThenBy(tab => tab)) tab.Object.Index = int.MaxValue;
    }

    void ShowCards()
    {
        if (SelectedTab is { ChainActorsType: [var egg, ..] } tab)
        {
            if (YourPetsWindow.FindInShop(egg) is { } row) _cardsPool.GetNext().Sell(egg, row);
            foreach (var (type, count) in tab.Info.CountOfType)
                for (var i = 0; i < count; i++) _cardsPool.GetNext().Configurate(type, YourPetsWindowCardController.GetYourPetsWindowCardType(type, count), 1, isBest: false);
        }
        _cardsPool.DeactNonActive();
    }
}
