/*
 * Reports an offer under the event name that the caller chooses, with OfferName as the sku.
 */
namespace Qel.Vo;

public sealed class AnalyticOfferEvent(string eventName) : AnalyticEventBase(eventName)
{
    public required string OfferName { get; init; }

    public override Dictionary<string, object> GetParams() => base.GetParams().With("sku", OfferName);
}
