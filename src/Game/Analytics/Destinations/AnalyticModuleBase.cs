namespace Qel.Vo;

/// <summary>Sends events to one service. Its errors are logged and do not affect the game.</summary>
public abstract class AnalyticModuleBase(AnalyticModule curModule)
{
    public AnalyticModule CurModule { get; } = curModule;

    /// <summary>Completes when the service has started or failed to start.</summary>
    public abstract Task Initialize();

    public void SendEvent(AnalyticEventBase analyticEvent)
    {
        try { Send(analyticEvent); }
        catch (Exception e) { Log.Error(e); }
    }

    protected abstract void Send(AnalyticEventBase analyticEvent);

    /// <summary>The bought product when the event is a purchase, otherwise null.</summary>
    protected static StoreProduct? ProductOf(AnalyticEventBase analyticEvent) =>
        AnalyticIAPEvent.IsPurchaseEvents(analyticEvent) ? ((AnalyticIAPEvent)analyticEvent).PurchasedProduct : null;
}
