namespace Qel.Vo;

/// <summary>A reward to give: a drop, a bought row of the shop, or both.</summary>
public readonly struct RewardDropParam(ShopItemConfig? shopConfig, DropConfig? dropConfig)
{
    public RewardDropParam(DropConfig dropConfig) : this(null, dropConfig) { }

    public RewardDropParam(ShopItemConfig shopConfig) : this(shopConfig, null) { }

    public ShopItemConfig? ShopConfig { get; } = shopConfig;
    public DropConfig? DropConfig { get; } = dropConfig;

    public override string ToString() => (DropConfig?.Drop_ID ?? 0).ToString(CultureInfo.InvariantCulture);
}
