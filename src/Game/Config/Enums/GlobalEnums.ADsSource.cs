namespace Qel.Vo;

public static partial class GlobalEnums
{
    public enum ADsSource
    {
        ads_level,
        ads_shop,
        ads_bubbles,
        ads_market,
        ads_birdhouse,
        ads_offers,
        ads_incubator,
    }
}
