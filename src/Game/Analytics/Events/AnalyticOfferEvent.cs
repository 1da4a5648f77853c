namespace Qel.Vo;

public sealed class AnalyticOfferEvent(string eventName) : AnalyticEventBase(eventName)
{
    public string OfferName { get; set; } = "";
}
