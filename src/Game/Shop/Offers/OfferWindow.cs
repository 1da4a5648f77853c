namespace Qel.Vo;

/// <summary>Shows an offer for sale. When the player has opened the window, arrows lead to the other offers.</summary>
[Window("Ui/OfferWindow", WindowType.Window, 2)]
public sealed partial class OfferWindow : Window, IPurchaseWindow
{
    public override bool IsCloseBlocked => StoreItemBase.HaveBuyInProcess;

    static ShopModel Shop => PlayerProfile.Instance.ShopModel;

    OfferWindowArg Told => (OfferWindowArg)Arguments!;

    public override void UpdateWindow()
    {
        _forward.Object.Active = _back.Object.Active = Told.ShowOffersButton && FindAllActiveOffers().Count > 1;
        _place.ClearHierarchy();
        if (Shop.GetActiveOffer(Told.ShopItemId) is not { Config: { } row } offer) return;
        _title.Content = Localization.Translate(row.item_name);
        var card = new OfferItemCard(row, offer).AsPage();
        card.SetStoreWindowArgs(Told);
        _place.Add(card.Object.Fill());
    }

    public void AfterPurchaseCallback() { }

    protected override void OnCreated()
    {
        _forward.Click += () => Turn(1);
        _back.Click += () => Turn(-1);
    }

    protected override void OnShow()
    {
        if (IsComingBack || Shop.GetActiveOffer(Told.ShopItemId) is not { } offer) return;
        offer.ShowsCount++;
        if (Told.IsAutoShow) Shop.LastOfferPopupTimestamp = offer.LastPopupShowTimestamp = TimeController.Timestamp;
    }

    protected override void OnEnabled() => this.On<TimeTickEvent>(_ => CloseWhenOver());

    protected override void OnDisabled() => EventObserversDisposer.ClearEventObservers(this);

    static List<OfferShopItem> FindAllActiveOffers() => ShopModel.FilterByGameActivity(OffersModule.GetActiveOffersToShow(ShopItemConfig.OfferWindowType.Popup));

    void Turn(int step)
    {
        var offers = FindAllActiveOffers();
        if (offers.Count == 0 || StoreItemBase.HaveBuyInProcess) return;
        var next = offers.FindIndex(offer => offer.ShopItemId == Told.ShopItemId) + step;
        Told.ShopItemId = offers[next < 0 ? offers.Count - 1 : next % offers.Count].ShopItemId;
        UpdateWindow();
    }

    // The offer can run out while the player thinks about it.
    void CloseWhenOver()
    {
        if (!StoreItemBase.HaveBuyInProcess && Told.IsOutdated) UIManager.Instance.Hide<OfferWindow>();
    }
}
