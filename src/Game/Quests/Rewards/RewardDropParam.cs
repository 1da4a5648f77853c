namespace Qel.Vo;

/// <summary>One thing to be paid: a drop row, the shop's row that was bought, or both.</summary>
public readonly struct RewardDropParam(ShopItemConfig? shopConfig, DropConfig? dropConfig)
{
    public RewardDropParam(DropConfig dropConfig) : this(null, dropConfig) { }

    public RewardDropParam(ShopItemConfig shopConfig) : this(shopConfig, null) { }

    public ShopItemConfig? ShopConfig { get; } = shopConfig;
    public DropConfig? DropConfig { get; } = dropConfig;

    public override string ToString() => (DropConfig?.Drop_ID ?? 0).ToString(CultureInfo.InvariantCulture);
}
