using Qel.Vo.ItemsBuy;

namespace Qel.Vo;

/// <summary>The state of a card with a price and a buy button.</summary>
public abstract partial class ShopWindowCardForSale : ShopWindowCardState
{
    [Inject] internal IPlaygroundLayersContainer _core = null!;
    [Inject] internal CameraBehaviour _cameraBehaviour = null!;
    Cell _spawnStartPoint;
    DoubleClick _buying;

    /// <summary>Keeps the start cell for the same row, so that repeated purchases land side by side.</summary>
    public override void Enable(ShopItemConfig shopItemConfig)
    {
        if (ShopItemConfig != shopItemConfig) _spawnStartPoint = ShopItemBuyAction.GetRandomStart(_core.GroundLayer);
        base.Enable(shopItemConfig);
        var price = shopItemConfig.TotalPrice;
        _resourceIcon.Sprite = UIStorage.Instance.GetStorageData(shopItemConfig.currency) ?? default;
        _resourceIcon.Object.Active = price > 0;
        _price.ShowPrice(shopItemConfig.currency, price, Localization.Translate("[shop_take]"));
    }

    public override void OnButtonClick()
    {
        if (ShopItemConfig is not { } row || !CanSell(row)) return;
        if (_buying.IsSecond())
        {
            // Shows that the press was noticed but has bought nothing.
            _price.Spring();
            return;
        }
        if (!ShopItemBuyAction.TryBuy(row, _core, _cameraBehaviour, _spawnStartPoint)) return;
        OnSold(row);
        ShopWindowCard.ShopWindow.UpdateWindow();
        ShopWindowCard.Pop();
    }

    protected virtual bool CanSell(ShopItemConfig row) => true;

    protected virtual void OnSold(ShopItemConfig row) { }

    protected override void OnCreated() => BuyButton.Click += OnButtonClick;
}
