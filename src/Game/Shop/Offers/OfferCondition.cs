namespace Qel.Vo;

/// <summary>What the player must have reached before an offer starts. The offer's row names it with a number.</summary>
public abstract class OfferCondition(string param)
{
    public bool IsReached(ShopItemConfig config) => config.Params.GetParam(param) is { } value && IsReached(value.IntValue);

    public OfferShopItem CreateOfferItem(ShopItemConfig config) => new() { HitCondition = param, ConditionParam = config.Params.GetParam(param)!.IntValue };

    protected abstract bool IsReached(int value);
}
