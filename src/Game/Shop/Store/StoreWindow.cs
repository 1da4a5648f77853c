using Qel.Vo.UI.RewardAnimation;

namespace Qel.Vo;

/// <summary>The store for crystals, also opened when a payment lacks some. Beside an offer it shows only a few packs at first.</summary>
[Window("Ui/StoreWindow", WindowType.Window, 0)]
public sealed partial class StoreWindow : Window, IPurchaseWindow
{
    const float CardSeconds = .3f, NextCard = .04f;
    const int PacksBesideOffer = 2;

    bool _isCollapsed = true;

    /// <summary>The visible cards in order.</summary>
    public IEnumerable<StoreItemCard> Cards => new[] { _offerPoolRoot, _grid.Object }.SelectMany(side => side.Children.ToArray()).Where(card => card.Active).Select(card => card.Find<StoreItemCard>()!);

    static List<OfferShopItem> ShopOffers => ShopModel.FilterByGameActivity(OffersModule.GetActiveOffersToShow(ShopItemConfig.OfferWindowType.Shop));

    public override void UpdateWindow()
    {
        var offers = ShopOffers;
        var isCollapsed = _isCollapsed && offers.Count > 0;
        _adCard.Setup();
        ShowOffers(isCollapsed ? offers[^1..] : offers);
        // One more pack takes the place of a hidden ad card.
        var packs = !isCollapsed ? _packs.Length : _adCard.Object.Active ? PacksBesideOffer : PacksBesideOffer + 1;
        foreach (var (i, pack) in _packs.Index()) pack.Object.Active = i < packs;
        _moreCard.Object.Active = isCollapsed;
        Arrange(isCollapsed);
        foreach (var card in Cards) card.SetStoreWindowArgs(Arguments as StoreWindowArgs);
        _glowAnimator.Init(Cards.Select(card => card.Object.FindBelow<CardGlow>()!));
    }

    /// <summary>Shows a few packs beside the newest offer, or everything.</summary>
    public void SetState(bool isCollapsed) => Run(Turn(isCollapsed));

    /// <summary>Locks the cards while the window closes, so that nothing is bought twice.</summary>
    public void AfterPurchaseCallback()
    {
        _locker.Interactable = false;
        AnimationTargets.ReleaseAnimationTarget(_purse);
    }

    public void Cover()
    {
        foreach (var card in Cards) card.Cover();
    }

    public IEnumerator<Wait> CardsFlipping(bool isShowing)
    {
        _locker.Interactable = false;
        yield return Wait.For([.. Cards.Select((card, i) => isShowing ? card.ShowAnim(i * NextCard, CardSeconds) : card.HideAnim(i * NextCard, CardSeconds))]);
        _locker.Interactable = isShowing;
    }

    protected override void OnShow()
    {
        if (!IsComingBack) (_isCollapsed, _scrollRect.Place) = (true, new(0, 1));
    }

    protected internal override Standstill Stops => Standstill.Time;

    protected override void OnEnabled()
    {
        AnimationTargets.RegisterAnimationTarget(_purse);
        GameplayLockController.ActivateLock(GameLock.AnimationOnField);
        this.On<TimeTickEvent>(_ => RemoveEndedOffers());
    }

    protected override void OnDisabled()
    {
        EventObserversDisposer.ClearEventObservers(this);
        GameplayLockController.RemoveLock(GameLock.AnimationOnField);
    }

    IEnumerator<Wait> Turn(bool isCollapsed)
    {
        yield return Wait.For(CardsFlipping(isShowing: false));
        _isCollapsed = isCollapsed;
        UpdateWindow();
        _scrollRect.Place = new(0, 1);
        yield return Wait.For(CardsFlipping(isShowing: true));
    }

    // Waits while the cards turn, and while the player is asked to pay.
    void RemoveEndedOffers()
    {
        if (_locker.Interactable && !StoreItemBase.HaveBuyInProcess && Cards.OfType<OfferItemCard>().Any(card => card.IsOver)) UpdateWindow();
    }

    void ShowOffers(List<OfferShopItem> offers)
    {
        _offerPoolRoot.ClearHierarchy();
        foreach (var offer in offers) _offerPoolRoot.Add(new OfferItemCard(offer.Config!, offer).AsCard().Object);
        _offerPoolRoot.Active = offers.Count > 0;
    }

    // Arranges the packs in two columns beside the offer, or in rows above all offers.
    void Arrange(bool isCollapsed)
    {
        (_sides.Down, _grid.Columns, _offerGrid.Columns) = isCollapsed ? (false, 2, 1) : (true, 4, 2);
        _offerPoolRoot.Index = isCollapsed ? 0 : 1;
    }
}
