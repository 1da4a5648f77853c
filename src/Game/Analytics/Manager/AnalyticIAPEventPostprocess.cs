/*
 * Turns a purchase into further events: one for each of the first three purchases, and one for a
 * listed pack. It raises the saved purchase count itself, so it must run only once for each
 * purchase.
 */
namespace Qel.Vo;

/// <summary>Reports a player's first purchases, and purchases of certain packs.</summary>
public sealed class AnalyticIAPEventPostprocess : IAnalyticEventPostprocess
{
    /// <summary>
    /// Indexed by TotalPurchases - 1, so the order matters: a total of 1 gives
    /// "m_any_first_purchase", and a total of 4 gives nothing.
    /// </summary>
    static readonly string[] _firstPurchases = ["m_any_first_purchase", "m_any_second_purchase", "m_any_third_purchase"];

    // Packs with the ids of their shop rows. IsSingleSend is true for those reported only the first time.
    static readonly (string EventName, bool IsSingleSend, int[] StoreItemIds)[] _postprocessDatas =
    [
        ("m_nest_pack_1", true, [68]),
        ("m_land_pack_1", true, [85, 118]),
        ("m_land_pack_2", true, [86, 117]),
        ("m_land_pack_3", true, [87, 119]),
        ("m_land_pack_4", true, [131, 132]),
        ("m_land_pack_5", true, [133, 134]),
        ("m_gem_pack_3", false, [101]),
        ("m_gem_pack_4", false, [102]),
        ("m_gem_pack_6", false, [104]),
        ("m_gem_pack_7", false, [105]),
        ("m_stamina_pack_1", false, [88]),
    ];

    public void OnEventPostprocess(AnalyticEventBase analyticEvent)
    {
        // The type check drops derived events such as cancellations, and IsPurchase drops
        // restores. Test purchases pass and are counted.
        if (!AnalyticIAPEvent.IsPurchaseEvents(analyticEvent) || analyticEvent is not AnalyticIAPEvent { IsPurchase: true } purchase) return;
        var shop = PlayerProfile.Instance.ShopModel;
        shop.IncreaseTotalPurchases();
        if (shop.TotalPurchases <= _firstPurchases.Length) AnalyticManager.TryInvokeOnce(_firstPurchases[shop.TotalPurchases - 1]);

        // Without a match, Find returns a default tuple with a null EventName, so nothing is sent.
        // Row 118 gives "m_land_pack_1" once, row 101 "m_gem_pack_3" each time.
        var pack = Array.Find(_postprocessDatas, data => purchase.ItemConfig is { } row && data.StoreItemIds.Contains(row.ShopItemId));
        if (pack.IsSingleSend) AnalyticManager.TryInvokeOnce(pack.EventName);
        else if (pack.EventName != null) new AnalyticEventBase(pack.EventName).Invoke();
    }
}
