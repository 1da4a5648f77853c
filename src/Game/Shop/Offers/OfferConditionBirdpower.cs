namespace Qel.Vo;

public sealed class OfferConditionBirdpower
{
    public const string Param = "condition_animal_power";

    public bool IsReached(ShopItemConfig config) => default;

    public OfferShopItem CreateOfferItem(ShopItemConfig config) => new() { HitCondition = Param, ConditionParam = config.Params.GetParam(Param) };
}
