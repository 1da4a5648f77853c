namespace Qel.Vo;

public static partial class GlobalEnums
{
    public enum EarnSource
    {
        ads_shop,
        ads_bubbles,
        sell_actor,
        tap_on_extra_resource,
        tap_on_resource,
        store_card_drop,
        buy,
        ads_level,
        ads_market,
    }
}
