namespace Qel.Vo;

/// <summary>A condition that starts an offer. The offer's row has a parameter with this name and the value to reach.</summary>
public abstract class OfferCondition(string param)
{
    public bool IsReached(ShopItemConfig config) => config.Params.GetParam(param) is { } value && IsReached(value.IntValue);

    public OfferShopItem CreateOfferItem(ShopItemConfig config) => new() { HitCondition = param, ConditionParam = config.Params.GetParam(param)!.IntValue };

    protected abstract bool IsReached(int value);
}
