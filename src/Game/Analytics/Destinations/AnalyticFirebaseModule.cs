using Step = Qel.Vo.AnalyticLoadFlowEvent.Step;

namespace Qel.Vo;

/// <summary>Sends all events to the analytics service.</summary>
public sealed class AnalyticFirebaseModule() : AnalyticModuleBase(AnalyticModule.Firebase)
{
    public static bool IsInited { get; private set; }

    public override async Task Initialize()
    {
        var time = new AnalyticLoadFlowEvent(Step.AnalyticFirebaseInited, true);
        IsInited = IAnalyticsService.Service is { } service && await service.Start();
        if (!IsInited) return;
        Statistics.SetFirebaseInitialized();
        time.Invoke();
    }

    protected override void Send(AnalyticEventBase analyticEvent)
    {
        if (!IsInited) return;
        var told = analyticEvent.GetParams();
        analyticEvent.TrimParams(told, CurModule);
        if (ProductOf(analyticEvent) is { } product) told[AnalyticIAPEvent.Items] = product.StoreSpecificId;
        IAnalyticsService.Service!.LogEvent(analyticEvent.EventName, told.ToDictionary(pair => pair.Key, pair => Convert(pair.Value)));
    }

    // The service accepts only long, double and text values.
    static object Convert(object value) => value switch
    {
        float number => (double)(decimal)number,                  // .1, and not .10000000149
        double or long => value,
        int number => (long)number,
        _ => System.Convert.ToString(value, CultureInfo.InvariantCulture) ?? "",
    };
}
