using ItemType = Qel.Vo.ShopItemConfig.ItemType;

namespace Qel.Vo;

/// <summary>Shows one row of the shop: locked, for sale, or as one of the day's goods.</summary>
public sealed partial class ShopWindowCard : Component
{
    const float PopSeconds = .35f, PictureHeight = 104, HeightBelowLevel = 88;

    public ShopWindow ShopWindow { get; private set; } = null!;

    public void SetShopItem(ShopItemConfig shopItemConfig, ShopWindow shopWindow)
    {
        ShopWindow = shopWindow;
        _itemIco.SetActorAsync(shopItemConfig.GetGoods(), isStaticOnly: false).Forget();
        ShopWindowCardState state = PlayerProfile.Instance.ShopModel.GetShopModeItem(shopItemConfig.shop_item_id) is not { Unlocked: true } ? _lockedState
            : shopItemConfig.item_type == ItemType.daily ? _dailyState
            : _unlockedState;
        DisableAll();
        state.Enable(shopItemConfig);
    }

    public void DisableAll()
    {
        foreach (var state in States) state.Disable();
    }

    /// <summary>Sets the look of the card. Called by its current state.</summary>
    internal void Dress(Sprite frame, uint tint, float pictureAlpha, string name, string description, string level)
    {
        (_cardBg.Sprite, _tint.Colour, _itemIcoGroup.Alpha) = (frame, tint, pictureAlpha);
        (_itemName.Content, _description.Content, _level.Content) = (name, description, level);
        _itemIco.Height(level.Length > 0 ? HeightBelowLevel : PictureHeight);
    }

    /// <summary>Lets the picture pop up after the row was unlocked or bought.</summary>
    internal void Pop()
    {
        _tint.Object.Scale = new(.5f);
        _tint.Object.ScaleTo(1, PopSeconds).Ease(Ease.OutBack).Unscaled();
    }

    protected override void OnCreated()
    {
        foreach (var state in States) state.Configurate(this);
    }
}
