namespace Qel.Vo;

/// <summary>Brings events to one service. Whatever goes wrong there does not reach the game.</summary>
public abstract class AnalyticModuleBase(AnalyticModule curModule)
{
    public AnalyticModule CurModule { get; } = curModule;

    /// <summary>Done when the service has started, or will not.</summary>
    public abstract Task Initialize();

    public void SendEvent(AnalyticEventBase analyticEvent)
    {
        try { Send(analyticEvent); }
        catch (Exception e) { Log.Error(e); }
    }

    protected abstract void Send(AnalyticEventBase analyticEvent);

    /// <summary>What was paid, when the event is the purchase itself.</summary>
    protected static StoreProduct? ProductOf(AnalyticEventBase analyticEvent) =>
        AnalyticIAPEvent.IsPurchaseEvents(analyticEvent) ? ((AnalyticIAPEvent)analyticEvent).PurchasedProduct : null;
}
