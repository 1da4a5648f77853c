namespace Qel.Vo;

/// <summary>Reports how much a player has spent in total. Below 10 dollars, each limit that was passed is reported once; above, only the highest one.</summary>
public sealed class AnalyticCvBuyPostprocess : IAnalyticEventPostprocess
{
    const int Great = 10;

    static readonly (string EventName, int DollarsFrom)[] _purchaseRanges = [("m_purchase10", 5), ("m_purchase5", 3), ("m_purchase2_5", 0)];

    public void OnEventPostprocess(AnalyticEventBase analyticEvent)
    {
        if (!AnalyticIAPEvent.IsPurchaseEvents(analyticEvent)) return;
        var dollars = PlayerProfile.Instance.ShopModel.PurchasedDollars;
        if (dollars >= Great) AnalyticManager.TryInvokeOnce("m_purchase10plus");
        else
            foreach (var range in _purchaseRanges)
                if (dollars >= range.DollarsFrom) AnalyticManager.TryInvokeOnce(range.EventName);
    }
}
