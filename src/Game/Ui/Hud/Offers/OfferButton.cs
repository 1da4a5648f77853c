namespace Qel.Vo;

/// <summary>The button for one offer, with its remaining time.</summary>
public sealed partial class OfferButton : Component
{
    SceneObject? _offerVisual;
    OfferShopItem? _offerShopItem;
    bool _isShowing;

    public void SetOffer(OfferShopItem offer)
    {
        if (offer != _offerShopItem)
        {
            _offerVisual?.Destroy();
            _offerVisual = Storage.UIStorage.Instance.GetOfferButton(offer.Config!.ico_template)?.Invoke() ?? PictureOf(offer.Config);
            _offerHolder.Add(_offerVisual?.Fill());
        }
        _offerShopItem = offer;
        UpdateTime();
    }

    protected override void OnCreated() => _openOfferButton.Click += OnTap;

    protected override void OnEnabled()
    {
        _isShowing = false;
        this.On<TimeTickEvent>(_ => UpdateTime());
    }

    protected override void OnDisabled() => EventObserversDisposer.ClearEventObservers(this);

    void UpdateTime()
    {
        if (_offerShopItem is not { } offer) return;
        // An offer without a time limit shows its name instead, in one or two lines.
        var words = offer.HasTimer ? offer.TimeLeft : Name(offer);
        if (words == _timerText.Content) return;
        _timerText.Content = words;
        var height = offer.HasTimer || !words.Contains(' ') ? 24 : 40;
        _strip.At(Bottom, 0, 14 - height).Size(Width + 8, height);
    }

    // Shows what sets the offer apart, and crystals only when it has nothing else.
    static SceneObject PictureOf(ShopItemConfig row)
    {
        var goods = new OfferContents(row).Goods;
        var picture = new ActorUI();
        if (goods.Count > 0) picture.SetActor(OfferContents.PictureOf(goods.Find(one => one.Type is not ResourceType.Crystal).Type ?? ResourceType.Crystal), isStaticOnly: true);
        return picture.Object;
    }

    static string Name(OfferShopItem offer) => LocalizationManager.Instance.Translate(offer.Config!.item_name);

    void OnTap()
    {
        if (_isShowing) return;
        _isShowing = true;
        UIManager.Instance.Show<OfferWindow>(new OfferWindowArg(IsAutoShow: false) { ShowOffersButton = true, ShopItemId = _offerShopItem!.ShopItemId });
    }
}
