namespace Qel.Vo;

public class AnalyticEventBase(string eventName) : EventBase
{
    public string EventName { get; protected set; } = eventName;
    public AnalyticModule EventTargetModule { get; protected set; } = AnalyticModule.All;

    /// <summary>Sent even before there is a profile.</summary>
    public bool IsForce { get; set; }

    public virtual Dictionary<string, object> GetParams() => [];
}
