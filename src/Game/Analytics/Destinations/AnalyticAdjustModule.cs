using Qel.Vo.Tools;
using Step = Qel.Vo.AnalyticLoadFlowEvent.Step;

namespace Qel.Vo;

/// <summary>Sends events to the attribution service, if they have a token in the tables.</summary>
public sealed class AnalyticAdjustModule() : AnalyticModuleBase(AnalyticModule.Adjust)
{
    const string AppToken = "wrenfield001";

    public override Task Initialize()
    {
        Statistics.SetRevenueAdjustToken(AppToken);
        IAttribution.Service?.Start(AppToken, ApplicationWrapper.CurEnvironment == ApplicationWrapper.Environmennt.Production);
        Statistics.SetAdjustInitialized();
        new AnalyticLoadFlowEvent(Step.AnalyticAdjustInited, false).Invoke();
        return Task.CompletedTask;
    }

    protected override void Send(AnalyticEventBase analyticEvent)
    {
        var (table, name) = (AnalyticConfigStorage.Instance, analyticEvent.EventName);
        if (IAttribution.Service is not { } service || table.GetAdjustTokenForEvent(name) is not { Length: > 0 } token) return;
        var told = analyticEvent.GetParams().ToDictionary(pair => pair.Key, pair => Convert.ToString(pair.Value, CultureInfo.InvariantCulture) ?? "");
        var tracked = new AttributionEvent(token, told) { IsForPartners = table.GetAdjustPartnerParamForEvent(name) };
        if (ProductOf(analyticEvent) is { } product && analyticEvent is AnalyticIAPEvent { IsPurchase: true } purchase)
            tracked = tracked with { TransactionId = ProductExtension.GetOrderId(product), Paid = purchase.IsTestPurchase ? null : (product.LocalizedPrice, product.IsoCurrencyCode) };
        service.Track(tracked);
    }
}
