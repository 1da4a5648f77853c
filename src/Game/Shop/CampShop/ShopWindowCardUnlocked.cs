namespace Qel.Vo;

/// <summary>The state of a card that can be bought repeatedly, at a growing price.</summary>
public sealed class ShopWindowCardUnlocked : ShopWindowCardForSale
{
    const uint Leaf = 0xD9F0B4;

    public override void Enable(ShopItemConfig shopItemConfig)
    {
        base.Enable(shopItemConfig);
        ShopWindowCard.Dress(Art.ui_slot, Leaf, 1, NameOf(shopItemConfig), DescriptionOf(shopItemConfig), LevelOf(shopItemConfig));
    }
}
