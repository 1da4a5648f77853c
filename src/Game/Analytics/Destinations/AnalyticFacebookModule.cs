using Step = Qel.Vo.AnalyticLoadFlowEvent.Step;

namespace Qel.Vo;

/// <summary>Sends events to the social network. Remote settings can turn off the purchases or everything.</summary>
public sealed class AnalyticFacebookModule() : AnalyticModuleBase(AnalyticModule.Facebook)
{
    const string TrackEvents = "fb_events", TrackPayment = "fb_purchase";

    public override Task Initialize()
    {
        new AnalyticLoadFlowEvent(Step.AnalyticFacebookInited, false).Invoke();
        return Task.CompletedTask;
    }

    protected override void Send(AnalyticEventBase analyticEvent)
    {
        if (ISocialAnalytics.Service is not { } service || !IsOn(TrackEvents)) return;
        if (ProductOf(analyticEvent) is { } product && analyticEvent is AnalyticIAPEvent { IsPurchase: true } purchase)
        {
            if (!IsOn(TrackPayment)) return;
            if (!purchase.IsTestPurchase)
            {
                service.LogPurchase(product.LocalizedPrice, product.IsoCurrencyCode, analyticEvent.GetParams());
                return;
            }
        }
        service.LogAppEvent(analyticEvent.EventName, analyticEvent.GetParams());
    }

    static bool IsOn(string key) => FirebaseConfigs.GetConfig(key).BooleanValue;
}
