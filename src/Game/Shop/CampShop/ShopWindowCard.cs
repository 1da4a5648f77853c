using ItemType = Qel.Vo.ShopItemConfig.ItemType;

namespace Qel.Vo;

/// <summary>Shows one row of the shop: still closed, for sale, or as a thing of the day.</summary>
public sealed partial class ShopWindowCard : Component
{
    const float PopSeconds = .35f;

    /// <summary>The owner of the card.</summary>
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

    /// <summary>Dressed by whatever state the card is in.</summary>
    internal void Dress(Sprite frame, uint tint, float pictureAlpha, string name, string description, string level)
    {
        (_cardBg.Sprite, _tint.Colour, _itemIcoGroup.Alpha) = (frame, tint, pictureAlpha);
        (_itemName.Content, _description.Content, _level.Content) = (name, description, level);
    }

    /// <summary>Something was done with it: opened, or bought.</summary>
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
